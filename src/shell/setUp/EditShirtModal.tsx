import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { createStyles, useInnerPage, useScale } from '../../core';
import { ShirtGenerator } from '../../emblems';
import { CommonModalContainer, ModalHeaderBar } from '../../frame';
import { AndroidBackPressEventCatcher, Layer } from '../../ui';

interface EditShirtModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

/** The shirt editor, over the whole screen. */
export function EditShirtModal({ isVisible, setIsVisible }: EditShirtModalProps) {
  const styles = useStyles();
  const { viewportHeight } = useScale();
  useInnerPage(isVisible);
  if (!isVisible) return null;
  const slideIn: CSSAnimationProperties = {
    animationName: { from: { transform: [{ translateY: 1.2 * viewportHeight }] } },
    animationDuration: 200,
  };
  const close = () => setIsVisible(false);
  return (
    <Layer part="modal" style={styles.layer}>
      <AndroidBackPressEventCatcher onAndroidBackPress={close} />
      <Animated.View style={[styles.content, slideIn]}>
        <CommonModalContainer propStyles={styles.frame}>
          <ModalHeaderBar title="Edit" onClose={close} />
          <ShirtGenerator onSave={close} />
        </CommonModalContainer>
      </Animated.View>
    </Layer>
  );
}

const useStyles = createStyles(({ vspt, hspt, notchTop }) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  content: { flex: 1, alignItems: 'center', paddingTop: notchTop + vspt(30) },
  frame: { height: vspt(300), justifyContent: 'flex-start', paddingHorizontal: hspt(2) },
}));
