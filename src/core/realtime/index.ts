export * from './channels';
export { TesselWS } from './TesselWS';
export * from './useChannel';
export * from './useOnline';
export { useReloadOnJoin } from './useReloadOnJoin';
