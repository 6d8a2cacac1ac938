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
} from '../../core';
import type { TeamBadge } from '../../protocol';
import { useCloseModal } from '../../frame';
import { Button, FitText, Flag, GreatTitle, hardTextShadow, Picture, PictureBackground, Translation } from '../../ui';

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
      <Translation textStyles={styles.cup} numberOfLines={2} adjustsFontSizeToFit>
        World Nations Cup
      </Translation>
      <View style={styles.congratulations}>
        <GreatTitle fontSize={h4.fontSize}>{useTranslation('CONGRATULATIONS!')}</GreatTitle>
      </View>
      <PictureBackground name="bg_national_team_selected_flag" style={styles.panel} imageStyle={styles.plate}>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          You have been selected to represent
        </Translation>
        <View style={styles.cloth}>
          <Flag type={team.flag} propStyles={styles.flag} />
          <Picture name="flag_held_up" style={styles.players} />
          <Flag type={team.flag} propStyles={[styles.crest, { left: '-15.7%' }]} />
          <Flag type={team.flag} propStyles={[styles.crest, { right: '-15.7%' }]} />
        </View>
        <View style={styles.band}>
          <FitText style={styles.name} numberOfLines={1}>
            {team.name}
          </FitText>
        </View>
      </PictureBackground>
      <Button isLoading={isBusy} onPress={run} propStyles={styles.button} captionStyles={styles.caption}>
        VIEW TEAM
      </Button>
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
  },
  cup: { ...text.h2, ...hardTextShadow, textAlign: 'center', textTransform: 'uppercase' },
  congratulations: { marginTop: vspt(6), marginBottom: vspt(14) },
  panel: {
    width: vspt(145) * aspectRatioScale,
    height: vspt(145) * aspectRatioScale,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: vspt(145) * aspectRatioScale * FRAME,
  },
  plate: { borderRadius: vspt(145) * aspectRatioScale * CORNER },
  text: { ...text.p5small, paddingHorizontal: hspt(24) },
  cloth: { width: '62%' },
  flag: { width: '100%' },
  // The flag's place in the picture: 172 of 272 across, 50 from the left and 7.4 from the top.
  players: { position: 'absolute', width: '158.2%', left: '-29.1%', top: '-4.3%' },
  // On the players' chests.
  crest: { position: 'absolute', top: '35%', width: '12%', opacity: 0.92 },
  band: {
    width: '100%',
    paddingVertical: vspt(3),
    paddingHorizontal: hspt(24),
    backgroundColor: 'rgba(255, 255, 255, 0.15)',
  },
  name: { ...text.h4, textAlign: 'center', textTransform: 'uppercase' },
  button: { width: hspt(150), height: vspt(25), marginTop: vspt(18) },
  caption: text.h5,
}));
