/** Some links come from the server: only https sites and the app stores may be opened. */
export const isSafeLink = (url: string) => /^(https|market|itms-apps|itms-beta):/i.test(url);
