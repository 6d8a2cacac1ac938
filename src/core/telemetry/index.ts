export * from './brontelEvents';
export * from './bugsnag';
export * from './consent';
export * from './events';
export * from './logEvent';
export * from './SecretData';
