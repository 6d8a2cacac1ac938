/** Browsers need no such modules. */
export {};
