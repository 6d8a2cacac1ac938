export * from './actions';
export { askOutside } from './askOutside';
export * from './constants';
export * from './facebookLogin';
export * from './game';
export * from './hooks';
export { createListeners } from './listeners';
export * from './openSite';
export * from './pages';
export * from './pictures';
export * from './realtime';
export * from './scaling';
export * from './screenNames';
export * from './server';
export * from './slices';
export { dispatch, readState, subscribe } from './state';
export { restoreGuide, startGuide } from './storedGuide';
export * from './storedLanguage';
export * from './telemetry';
export { useBusy, useOneAtATime } from './useBusy';
export { useOnLeave } from './useOnLeave';
export { useTimeout } from './useTimeout';
export { useUnhurriedSelector } from './useUnhurriedSelector';
export * from './unfinished';
export * from './utilities';
export {
  BASE_URL,
  DEV_MODE,
  ENV_NAME,
  PP_URL,
  SHARE_LINKS,
  SHARE_URL,
  TESTFLIGHT_URL,
  TOS_URL,
  ZENDESK_URL,
} from '../platform/settings';
