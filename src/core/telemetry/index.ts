export * from './brontelEvents';
export * from './bugsnag';
export * from './events';
export * from './logEvent';
export * from './SecretData';
