/** A browser has nothing to prepare. */
export {};
