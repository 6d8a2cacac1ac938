import { View } from 'react-native';
import {
  addModal,
  createStyles,
  dispatch,
  markEventRead,
  ModalTypes,
  useBusy,
  useScale,
  useSpecialSeasonImage,
  useTranslation,
  WORLD_NATIONS_CUP_TYPE,
} from '../../core';
import type { TeamBadge } from '../../protocol';
import { ConfettiAnimation, Rays, useCloseModal } from '../../frame';
import { Button, FitText, GreatTitle, hardTextShadow, Picture, PictureBackground, Translation } from '../../ui';
import { WavingFlag } from './WavingFlag';

const CYAN = [90, 190, 255] as const;

interface ModalNationalTeamSelectedProps {
  eventId: number;
  team: TeamBadge;
}

/** Tells the player that he was selected for his national team. */
export function ModalNationalTeamSelected({ eventId, team }: ModalNationalTeamSelectedProps) {
  const styles = useStyles();
  const { h4 } = useScale().text;
  const close = useCloseModal();
  const background = useSpecialSeasonImage('bg_home_screen');
  const { isBusy, run } = useBusy(async () => {
    await markEventRead(eventId);
    close();
    dispatch(addModal({ type: ModalTypes.NationalTeamProfile, data: { teamId: team.id, withSwitchTooltip: true } }));
  });
  return (
    <PictureBackground name={background} resizeMode="stretch" style={styles.screen}>
      <Rays colour={CYAN} />
      <Translation textStyles={styles.cup} numberOfLines={2} adjustsFontSizeToFit>
        World Nations Cup
      </Translation>
      <View style={styles.congratulations}>
        <GreatTitle fontSize={h4.fontSize}>{useTranslation('CONGRATULATIONS!')}</GreatTitle>
      </View>
      <View>
        <Picture name="nations_night" style={styles.night} />
        <PictureBackground name="bg_national_team_selected_flag" style={styles.panel} imageStyle={styles.plate}>
          <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
            You have been selected to represent
          </Translation>
          <View style={styles.cloth}>
            <WavingFlag type={team.flag} />
            <Picture name="flag_held_up" style={styles.players} />
          </View>
          <View style={styles.band}>
            <FitText style={styles.name} numberOfLines={1}>
              {team.name}
            </FitText>
          </View>
        </PictureBackground>
      </View>
      <Button isLoading={isBusy} onPress={run} propStyles={styles.button} captionStyles={styles.caption}>
        VIEW TEAM
      </Button>
      <ConfettiAnimation competitionType={WORLD_NATIONS_CUP_TYPE} />
    </PictureBackground>
  );
}

/** Shares of the panel's side, as in its picture. */
const FRAME = 0.014;
const CORNER = 0.04;

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  screen: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(12),
    // On wide screens the players' feet reach further down than the button.
    paddingBottom: Math.max(0, aspectRatioScale - 1) * vspt(40),
  },
  cup: { ...text.h2, ...hardTextShadow, textAlign: 'center', textTransform: 'uppercase' },
  congratulations: { marginTop: vspt(6), marginBottom: vspt(14) },
  // Its floor lies where the players stand.
  night: { position: 'absolute', width: '141.6%', left: '-20.8%', top: '27%' },
  panel: {
    width: vspt(145) * aspectRatioScale,
    height: vspt(145) * aspectRatioScale,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: vspt(145) * aspectRatioScale * FRAME,
  },
  plate: { borderRadius: vspt(145) * aspectRatioScale * CORNER },
  text: { ...text.p5small, paddingHorizontal: hspt(24) },
  cloth: { zIndex: 1, width: '62%', aspectRatio: 1 },
  // From one edge of the screen to the other, their fists at the upper corners of the flag.
  players: { position: 'absolute', width: '226%', left: '-63%', top: '-8%' },
  band: {
    width: '100%',
    paddingVertical: vspt(3),
    // The name stands between the players.
    paddingHorizontal: '20%',
    backgroundColor: 'rgba(255, 255, 255, 0.15)',
  },
  name: { ...text.h4, textAlign: 'center', textTransform: 'uppercase' },
  button: { width: hspt(150), height: vspt(25), marginTop: vspt(18) },
  caption: text.h5,
}));
