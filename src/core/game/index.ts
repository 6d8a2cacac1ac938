export * from './captain';
export * from './cloverTiers';
export * from './competitions';
export * from './offers';
export * from './specialSeason';
export * from './starterPacks';
