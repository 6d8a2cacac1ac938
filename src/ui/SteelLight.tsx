import { StyleSheet } from 'react-native';
import { Picture } from './Picture';

/**
 * The light on a panel, over the panel's own colour and below its content. Panels are calm, so that the one that leads on a
 * screen stands out.
 */
export const SteelLight = ({ isLeading = false }: { isLeading?: boolean }) => (
  <Picture
    name={isLeading ? 'steel_light_leading' : 'steel_light'}
    resizeMode="stretch"
    style={StyleSheet.absoluteFill}
  />
);
