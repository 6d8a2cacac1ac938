import './src/platform/atStart';
// Early, since a browser asks for the fonts as soon as it reads this file.
import './src/ui/useGameFonts';
import { registerRootComponent } from 'expo';

// Written out in full, so that the bundler leaves the other branch out.
if (process.env.EXPO_PUBLIC_GALLERY === '1') registerRootComponent(require('./src/gallery/Gallery').Gallery);
else registerRootComponent(require('./src/App').App);
