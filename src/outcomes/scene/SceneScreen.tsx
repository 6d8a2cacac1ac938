import { type ReactNode, useEffect } from 'react';
import { type ImageStyle, StyleSheet } from 'react-native';
import {
  dispatch,
  type GameScreen,
  type PictureName,
  updateScreen,
  useOnLeave,
  useSpecialSeasonImage,
} from '../../core';
import { useKeepAwake } from '../../platform/useKeepAwake';
import { AndroidBackPressEventCatcher, PictureBackground } from '../../ui';

interface SceneScreenProps {
  screen: GameScreen;
  background: PictureName;
  backgroundStyle?: ImageStyle;
  onClose: () => void;
  children: ReactNode;
}

/** A short scene opened by a flip: a jump shot or a gift. It returns to the cards by itself. */
export function SceneScreen({ screen, background, backgroundStyle, onClose, children }: SceneScreenProps) {
  const picture = useSpecialSeasonImage(background);
  useKeepAwake();

  useEffect(() => {
    dispatch(updateScreen(screen));
  }, [screen]);
  useOnLeave(onClose);

  return (
    <PictureBackground name={picture} style={fixed.screen} imageStyle={backgroundStyle}>
      <AndroidBackPressEventCatcher onAndroidBackPress={() => undefined} />
      {children}
    </PictureBackground>
  );
}

// As dark as the pictures, until they are loaded.
const fixed = StyleSheet.create({
  screen: { flex: 1, width: '100%', overflow: 'hidden', backgroundColor: 'rgb(27, 28, 36)' },
});
