export * from './chat';
export * from './flips';
export * from './shop';
export * from './teams';
export * from './userLogout';
