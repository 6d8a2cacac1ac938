Pod::Spec.new do |s|
  s.name           = 'HoopvaleDevice'
  s.version        = '1.0.0'
  s.summary        = 'The parts of the game that need the phone itself'
  s.author         = 'Hoopvale'
  s.homepage       = 'https://hoopvale.example'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { :path => '.' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
end
