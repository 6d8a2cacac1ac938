/** Addresses come from the server too: only sites with a secure connection and the shops' own apps are opened. */
export const isSafeLink = (url: string) => /^(https|market|itms-apps|itms-beta):/i.test(url);
