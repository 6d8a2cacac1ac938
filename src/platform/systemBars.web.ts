/** A browser window has neither. */
export const hideStatusBar = (): void => undefined;
export const hideSplashScreen = (): void => undefined;
