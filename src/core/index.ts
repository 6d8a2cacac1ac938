export * from './actions';
export { askOutside } from './askOutside';
export * from './captain';
export * from './competitions';
export * from './constants';
export * from './facebookLogin';
export * from './hooks';
export { isLastMoment, useLastMoment } from './lastMoment';
export { createListeners } from './listeners';
export * from './offers';
export * from './openModal';
export * from './page';
export * from './openProfile';
export * from './openShop';
export * from './openSite';
export * from './pictures';
export * from './realtime';
export * from './scaling';
export * from './screenNames';
export * from './server';
export * from './slices';
export * from './specialSeason';
export { dispatch, readState, subscribe } from './state';
export * from './starterPacks';
export { restoreGuide, startGuide } from './storedGuide';
export * from './storedLanguage';
export * from './telemetry';
export { allowReopening, wasOpened, openOnce, openUntilSettled, settle } from './openOnce';
export { OwnModal } from './ownModal';
export { Unseen } from './unseen';
export { useBusy, useOneAtATime } from './useBusy';
export { useFinish } from './useFinish';
export { useInnerPage } from './useInnerPage';
export { useOnLeave } from './useOnLeave';
export { useTimeout } from './useTimeout';
export { useUnhurriedSelector } from './useUnhurriedSelector';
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
