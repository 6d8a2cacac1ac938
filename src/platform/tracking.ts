import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export type TrackingPermission = 'granted' | 'denied' | 'undecided';

/** Always granted on Android, which does not ask for it. */
export const getTrackingPermission = async (): Promise<TrackingPermission> => {
  const { status, granted } = await getTrackingPermissionsAsync();
  if (granted) return 'granted';
  return status === PermissionStatus.UNDETERMINED ? 'undecided' : 'denied';
};

/** Asks for the permission; the system shows the question only once per installation. */
export const requestTrackingPermission = async (): Promise<boolean> =>
  (await requestTrackingPermissionsAsync()).granted;
