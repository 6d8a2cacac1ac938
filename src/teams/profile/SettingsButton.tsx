import { StyleSheet, View } from 'react-native';
import { createStyles, dispatch, setTeamProfileSettingsCaptainTooltip } from '../../core';
import { SettingsButtonLayout } from '../../profile';
import { Button, Tooltip, Translation } from '../../ui';
import { useHasCaptainTooltip, useIsManager } from '../captainRule';
import { setTeamProfileEditSettings } from '../teamProfile.slice';

/** Opens the captain's settings; a new captain gets a tooltip for it once. */
export function SettingsButton() {
  const styles = useStyles();
  const isManager = useIsManager();
  const hasTooltip = useHasCaptainTooltip();
  if (!isManager) return null;

  const closeTooltip = () => dispatch(setTeamProfileSettingsCaptainTooltip(false));
  const open = () => {
    if (hasTooltip) closeTooltip();
    dispatch(setTeamProfileEditSettings(true));
  };

  return (
    <>
      {hasTooltip && (
        <View style={styles.shade}>
          <Tooltip arrow="top" arrowStyles={styles.arrow} propStyles={styles.tooltip}>
            <Translation textStyles={styles.text}>You can manage your team here</Translation>
            <Button onPress={closeTooltip} propStyles={styles.ok}>
              OK
            </Button>
          </Tooltip>
        </View>
      )}
      <SettingsButtonLayout onPress={open} propStyles={styles.gear} />
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  shade: { ...StyleSheet.absoluteFill, borderRadius: vspt(3), backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  tooltip: {
    position: 'absolute',
    top: MODAL_HEADER_BAR_HEIGHT + vspt(25),
    left: vspt(3),
    alignItems: 'center',
    paddingVertical: vspt(8),
    paddingHorizontal: hspt(16),
  },
  arrow: { left: vspt(5) },
  text: { ...text.p7, color: 'black' },
  ok: { marginTop: vspt(6), width: hspt(90) },
  gear: { position: 'absolute', top: MODAL_HEADER_BAR_HEIGHT + vspt(3), left: vspt(3) },
}));
