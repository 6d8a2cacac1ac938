export * from './channels';
export { OnlinePresenceSystem } from './onlinePresence';
export { TesselWS } from './TesselWS';
export * from './useChannel';
export * from './useOnline';
export { useReloadOnJoin } from './useReloadOnJoin';
