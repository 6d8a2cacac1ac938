import { StyleSheet } from 'react-native';
import { Picture } from './Picture';

/**
 * The light on a panel of brushed steel, over the panel's own colour and below its content. A bar that heads something is also
 * lit from below.
 */
export const SteelLight = ({ isHeading = false }: { isHeading?: boolean }) => (
  <Picture
    name={isHeading ? 'steel_light_heading' : 'steel_light'}
    resizeMode="stretch"
    style={StyleSheet.absoluteFill}
  />
);
