import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import { setStatusBarHidden } from 'expo-status-bar';

// The native splash gives way only to a drawn game, not to the empty view before it.
void preventAutoHideAsync().catch(() => undefined);
setOptions({ fade: true, duration: 400 });

export const hideStatusBar = (): void => setStatusBarHidden(true, 'none');
export const hideSplashScreen = (): void => hide();
