/** Browsers have no such bars. */
export const hideStatusBar = (): void => undefined;
export const hideSplashScreen = (): void => undefined;
