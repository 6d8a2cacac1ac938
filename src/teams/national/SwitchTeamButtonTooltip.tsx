import { View } from 'react-native';
import { createStyles, type Layout, ModalTypes, useScale } from '../../core';
import { headerBarHeight } from '../../frame';
import { AndroidBackPressEventCatcher, Button, Tooltip, Translation } from '../../ui';
import { SwitchTeamButton } from '../header/SwitchTeamButton';

interface SwitchTeamButtonTooltipProps {
  /** The button's position on the screen. */
  layout: Layout;
  onClose: () => void;
}

/** Darkens the profile and shows a copy of the button above it, with an explanation. */
export function SwitchTeamButtonTooltip({ layout, onClose }: SwitchTeamButtonTooltipProps) {
  const styles = useStyles();
  const scale = useScale();
  const { pageX, width, height } = layout;
  // The profile begins below the header.
  const top = layout.pageY - headerBarHeight(scale);
  return (
    <View style={styles.shade}>
      <AndroidBackPressEventCatcher onAndroidBackPress={onClose} />
      <View style={{ position: 'absolute', top, left: pageX, width, height }}>
        <SwitchTeamButton modalType={ModalTypes.NationalTeamProfile} />
      </View>
      <View style={[styles.place, { top: top + height, right: scale.viewportWidth - pageX - width }]}>
        <Tooltip arrow="top" arrowStyles={styles.arrow} propStyles={styles.box}>
          <Translation textStyles={styles.text}>You can switch to the club team here</Translation>
          <Button onPress={onClose} propStyles={styles.button} captionStyles={styles.caption}>
            GOT IT
          </Button>
        </Tooltip>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  shade: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  place: { position: 'absolute', marginTop: vspt(7), marginRight: hspt(4) },
  box: { minWidth: hspt(310), alignItems: 'center', paddingVertical: vspt(8) },
  arrow: { right: hspt(20) },
  text: { ...text.p7small, color: 'black' },
  button: { width: hspt(140), height: vspt(22), marginTop: vspt(7) },
  caption: text.h4,
}));
