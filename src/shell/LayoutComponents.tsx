import { View } from 'react-native';
import { HomeNavigation } from './HomeNavigation';

export function LayoutComponents() {
  return (
    <View style={{ flex: 1, backgroundColor: '#1B1C24' }}>
      <HomeNavigation />
    </View>
  );
}
