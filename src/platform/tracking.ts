import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export type TrackingPermission = 'granted' | 'denied' | 'undecided';

/** Always granted on Android, which has no such permission. */
export const getTrackingPermission = async (): Promise<TrackingPermission> => {
  const { status, granted } = await getTrackingPermissionsAsync();
  if (granted) return 'granted';
  return status === PermissionStatus.UNDETERMINED ? 'undecided' : 'denied';
};

/** Shows the system's question, which it asks only once in the life of an installation. */
export const requestTrackingPermission = async (): Promise<boolean> =>
  (await requestTrackingPermissionsAsync()).granted;
