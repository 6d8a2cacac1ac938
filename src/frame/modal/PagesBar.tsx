import { StyleSheet, View } from 'react-native';
import { AndroidBackPressEventCatcher } from '../../ui';
import { ModalHeaderBar } from './LargeModal';

interface PagesBarProps {
  /** Translated. */
  title: string;
  /** A page is open, from which the bar's back button leads back. */
  hasBackButton?: boolean;
  /** Also for the system's back button, which closes the modal by default. */
  goBack?: () => void;
  /** Without it there is no close button. */
  onClose?: () => void;
}

/** The bar over the upper edge of a modal with pages. */
export function PagesBar({ title, hasBackButton = false, goBack, onClose }: PagesBarProps) {
  return (
    <View style={fixed.place}>
      <AndroidBackPressEventCatcher onAndroidBackPress={() => (goBack ?? onClose)?.()} />
      <ModalHeaderBar title={title} hasBackButton={hasBackButton} onBackPress={goBack} onClose={onClose} />
    </View>
  );
}

const fixed = StyleSheet.create({ place: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 } });
