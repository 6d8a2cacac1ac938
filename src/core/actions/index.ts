export * from './chat';
export * from './flips';
export * from './shop';
export * from './takeOverTeam';
export * from './teamProfile';
export * from './teamTransfers';
export * from './userLogout';
