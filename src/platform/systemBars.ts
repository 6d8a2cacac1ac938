import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import { setStatusBarHidden } from 'expo-status-bar';

// The native splash screen stays until the game is rendered, not just its first empty view.
void preventAutoHideAsync().catch(() => undefined);
setOptions({ fade: true, duration: 400 });

export const hideStatusBar = (): void => setStatusBarHidden(true, 'none');
export const hideSplashScreen = (): void => hide();
