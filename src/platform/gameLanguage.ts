/** Countries whose players read the game in Latin American Spanish. */
const LATIN_AMERICA = 'AR BO CL CO EC GY PY PE UY VE MX GT CU HT DO HN SV NI CR PR PA US CA'.split(' ');

/** The game's code for a device's language: "es" in Mexico is "mx", "pt" in Brazil "br". */
export const gameLanguage = (languageTag: string, region: string | null | undefined) => {
  const language = languageTag.slice(0, 2).toLowerCase();
  if (language === 'es' && region && LATIN_AMERICA.includes(region.toUpperCase())) return 'mx';
  if (language === 'pt' && region?.toUpperCase() === 'BR') return 'br';
  return language;
};
