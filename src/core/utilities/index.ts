export * from './dates';
export * from './ladder';
export * from './nameRule';
export * from './numbers';
export * from './parseJson';
export * from './texts';
export * from './wait';
export * from './mergeAnswer';
