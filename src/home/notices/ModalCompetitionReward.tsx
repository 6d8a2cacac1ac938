import { StyleSheet, View } from 'react-native';
import { acknowledgeEvent, type Competition, competitionOf, createStyles, MODAL_PICTURE_RATIO } from '../../core';
import {
  CollectRewards,
  CompetitionTeam,
  ConfettiAnimation,
  Dialog,
  Heroes,
  LANDING,
  Rays,
  TrophyFigure,
  useCollect,
  useCloseModal,
} from '../../frame';
import type { UserEvent } from '../../protocol';
import { AppStateHandler, hairline, hardTextShadow, LinearGradient, Picture, Translation } from '../../ui';
import { competitionResult, cupPlace, type EndedCompetition } from './competitionResult';

interface ResultPlateProps {
  competition: EndedCompetition;
  /** The competition that the team has won. */
  title?: Competition;
  isBesideTrophy: boolean;
}

function ResultPlate({ competition, title, isBesideTrophy }: ResultPlateProps) {
  const styles = useStyles();
  const { text, values } = competitionResult(competition);
  if (!text) return null;
  const shine = title && (`rgba(${title.colour.join()}, 0.4)` as const);
  return (
    <View style={[styles.plate, isBesideTrophy && styles.besideTrophy]}>
      {shine && (
        <LinearGradient
          colors={['transparent', shine, shine, 'transparent']}
          locations={[0, 0.45, 0.55, 1]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Translation textStyles={styles.result} values={values} textContainer numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </Translation>
    </View>
  );
}

/** The result of the player's team in a competition that has ended, and his reward. */
export function ModalCompetitionReward({ competition, rewards, id, team }: Extract<UserEvent, { type: 2 }>) {
  const styles = useStyles();
  const close = useCloseModal();
  const { type, hasTrophy } = competition;
  const title = hasTrophy ? competitionOf(type) : undefined;
  const { news, trophy } = title?.won ?? {};
  const place = title ? undefined : cupPlace(competition);
  const collecting = useCollect({
    name: `event ${id}`,
    request: () => acknowledgeEvent(id),
    rewards,
    pause: 500,
    close,
    isOffered: true,
  });
  return (
    <>
      <AppStateHandler onAppBlured={close} />
      {title && <Rays colour={title.colour} />}
      <Dialog
        title={competitionOf(type)?.name}
        banner={news?.banner}
        crowning={news && ((room) => <Heroes picture={news.winners} trophy={trophy} room={room} />)}
        mood={title ? 'reward' : place ? 'placed' : undefined}
        header={team && <CompetitionTeam team={team} />}
        headerStyles={team && styles.header}
        picture={news?.ground ?? (place ? 'bg_placed' : 'bg_match_rewards')}
        scene={
          <>
            <ResultPlate competition={competition} title={title} isBesideTrophy={!!place} />
            {place && (
              <View style={[styles.trophy, styles.applause]}>
                <Picture name="runners_up" style={[styles.trophy, styles.winners]} />
                <TrophyFigure isWon type={type} place={place} height={styles.applause.height * LIFTED} />
              </View>
            )}
          </>
        }
      >
        <CollectRewards rewards={rewards} {...collecting} onBack />
      </Dialog>
      {title && <ConfettiAnimation competitionType={type} after={LANDING} />}
    </>
  );
}

/** Shares of the height that the trophy and those who lift it have together. */
const LIFTED = 0.52;
const HANDS = 0.47;

const useStyles = createStyles(({ vspt, hspt, text, viewportWidth }) => {
  const height = (0.96 * viewportWidth) / MODAL_PICTURE_RATIO;
  return {
    header: { justifyContent: 'flex-end', paddingBottom: vspt(5) },
    plate: {
      minWidth: '50%',
      maxWidth: '90%',
      height: '37%',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: hspt(14),
      overflow: 'hidden',
      borderWidth: hairline,
      borderColor: 'rgba(172, 172, 172, 0.4)',
      borderRadius: vspt(3),
      backgroundColor: 'rgba(0, 0, 0, 0.35)',
    },
    besideTrophy: { width: '90%', paddingLeft: '25%' },
    trophy: { position: 'absolute', bottom: 0, left: 0 },
    winners: { height },
    lifted: { position: 'absolute', bottom: height * HANDS, left: (0.8 * height * (1 - LIFTED)) / 2 },
    liftedPicture: { height: height * LIFTED, aspectRatio: 0.8 },
    applause: { height, aspectRatio: 0.8, alignItems: 'center', justifyContent: 'flex-end' },
    result: { ...text.h3small, ...hardTextShadow, textAlign: 'center' },
  };
});
