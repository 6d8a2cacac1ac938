import { StyleSheet, Text, View } from 'react-native';
import { createStyles, dispatch, useScale } from '../../core';
import { amountText, CollectButton, LitReward, rewardKind, spokenReward, useCollect } from '../../frame';
import type { Mission as MissionRecord } from '../../protocol';
import {
  AnimatedAlert,
  Button,
  FitText,
  hairline,
  ImageIcon,
  LinearGradient,
  Picture,
  RowLight,
  softTextShadow,
  SteelBevel,
  SteelFolds,
  SteelLight,
  Translation,
} from '../../ui';
import { collectMission } from '../api';
import { MISSION_HEIGHT, MISSION_KINDS, MISSION_VERTICAL_SPACING } from './missionKinds';
import {
  setMissionCollected,
  setMissionsModalGifts,
  setMissionsModalMedalsCount,
  setMissionsModalMissions,
} from './missionsModal.slice';
import { useHaveEnded } from './useHaveEnded';

interface MissionProps {
  mission: MissionRecord;
}

function MissionProgress({ mission: { progress, target } }: MissionProps) {
  const styles = useStyles();
  const share = Math.min(1, progress / target) || 0;
  return (
    <View style={styles.bar}>
      <LinearGradient {...FILL} style={[styles.fill, { width: `${Math.max(1, 100 * share)}%` }]} />
      <FitText style={styles.progress}>{` ${progress}/${target}`}</FitText>
    </View>
  );
}

const FILL = { colors: ['rgb(255, 158, 54)', 'rgb(217, 91, 10)'] } as const;

function MissionObjective({ mission }: MissionProps) {
  const styles = useStyles();
  const haveEnded = useHaveEnded();
  const { type, target, targetPosition, finished } = mission;
  return (
    <View style={[styles.objective, haveEnded && !finished && styles.faded]}>
      <Translation textStyles={styles.text} values={{ target: targetPosition || target }}>
        {MISSION_KINDS[type]?.objective}
      </Translation>
      {!haveEnded && !finished && <MissionProgress mission={mission} />}
    </View>
  );
}

function Reward({ mission: { reward, finished } }: MissionProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { icon, light } = rewardKind(reward.type);
  return (
    <View accessible aria-label={spokenReward(reward)} style={styles.reward}>
      <Text style={styles.amount}>{amountText(reward)}</Text>
      <LitReward light={finished ? light : undefined}>
        <ImageIcon type={icon} height={vspt(13)} />
      </LitReward>
    </View>
  );
}

/** Collects the reward of the current level, which starts the next one. Its medal may unlock a gift. */
function CollectLevel({ mission }: MissionProps) {
  const styles = useStyles();
  const haveEnded = useHaveEnded();
  const { id, earnedMedals, reward } = mission;
  const collecting = useCollect({
    name: `mission ${id}, level ${earnedMedals + 1}`,
    request: () => collectMission(id),
    rewards: [reward],
    onPaid: () => void dispatch(setMissionCollected(id)),
    takeList: ({ missions, medalsCount, gifts }) => {
      dispatch(setMissionsModalMissions(missions));
      dispatch(setMissionsModalMedalsCount(medalsCount));
      dispatch(setMissionsModalGifts(gifts));
    },
  });
  return (
    <View>
      <CollectButton {...collecting} propStyles={styles.button}>
        <Reward mission={mission} />
      </CollectButton>
      {haveEnded && <AnimatedAlert propStyles={styles.alert} />}
    </View>
  );
}

function MissionButton({ mission }: MissionProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const haveEnded = useHaveEnded();
  if (mission.collected) return <ImageIcon type="CHECKED" height={vspt(12)} />;
  if (mission.finished) return <CollectLevel mission={mission} />;
  if (haveEnded) return null;
  return (
    <Button isDisabled color="disabled" propStyles={styles.button}>
      <Reward mission={mission} />
    </Button>
  );
}

function MissionMedals({ mission: { earnedMedals, maxMedals } }: MissionProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.medals}>
      {Array.from({ length: maxMedals }, (_, index) => (
        <ImageIcon
          key={index}
          type={index < earnedMedals ? 'MEDAL_ACTIVE' : 'MEDAL_INACTIVE'}
          height={vspt(13)}
          propStyles={styles.medal}
        />
      ))}
    </View>
  );
}

/** A row is all in the colour of its mission: over that of the modal most colours would turn grey. */
function OwnLight({ colour }: { colour: string }) {
  return (
    <>
      <LinearGradient colors={[`rgba(${colour}, 0.62)`, `rgba(${colour}, 0.26)`]} style={StyleSheet.absoluteFill} />
      <RowLight colour={colour} width="60%" />
      <SteelFolds />
      <SteelBevel />
    </>
  );
}

/** The current level of a mission: its task, progress and reward. */
export function Mission({ mission }: MissionProps) {
  const styles = useStyles();
  const haveEnded = useHaveEnded();
  const { finished, collected, earnedMedals, maxMedals } = mission;
  const { picture = '', light = '' } = MISSION_KINDS[mission.type] ?? {};
  return (
    <View style={[styles.row, finished && !collected && styles.reached]}>
      {light ? <OwnLight colour={light} /> : <SteelLight />}
      <View style={styles.icon}>
        <Picture name={picture} resizeMode="contain" style={[styles.picture, haveEnded && styles.faded]} />
      </View>
      <MissionObjective mission={mission} />
      <View style={styles.action}>
        {earnedMedals === maxMedals ? (
          <>
            <Picture name="mission_medals_finished_bg" resizeMode="stretch" style={StyleSheet.absoluteFill} />
            <Picture name="btn_checked" style={styles.done} />
          </>
        ) : (
          <MissionButton mission={mission} />
        )}
        <MissionMedals mission={mission} />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: {
    alignSelf: 'center',
    width: '96%',
    height: vspt(MISSION_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: vspt(MISSION_VERTICAL_SPACING),
    overflow: 'hidden',
    borderRadius: vspt(2),
    boxShadow: '0 3px 7px rgba(0, 0, 0, 0.45)',
    backgroundColor: 'rgba(16, 18, 36, 0.95)',
  },
  reached: {
    borderWidth: hairline,
    borderColor: 'rgb(110, 226, 124)',
    boxShadow: '0 0 14px 2px rgba(64, 214, 92, 0.75)',
  },
  faded: { opacity: 0.5 },
  icon: { width: '13%', alignItems: 'center' },
  picture: { width: vspt(18), height: vspt(18) },
  objective: { flex: 1, alignItems: 'flex-start', rowGap: vspt(3) },
  text: { ...text.h8, ...softTextShadow, textAlign: 'left' },
  bar: {
    width: '65%',
    height: vspt(9),
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'rgba(160, 186, 255, 0.4)',
    borderRadius: vspt(2),
    backgroundColor: 'rgba(6, 8, 30, 0.75)',
  },
  fill: { position: 'absolute', height: '100%' },
  progress: { ...text.h8, ...softTextShadow, textAlign: 'center' },
  action: { width: '30%', height: '100%', alignItems: 'center', justifyContent: 'center', rowGap: vspt(1) },
  button: { width: hspt(110), height: vspt(18) },
  done: { height: vspt(18) },
  alert: { position: 'absolute', top: -vspt(3), right: -vspt(3) },
  reward: { flexDirection: 'row', alignItems: 'center', columnGap: hspt(4) },
  // Above the light of its icon.
  amount: { ...text.h7small, ...softTextShadow, zIndex: 1 },
  medals: { maxWidth: '94%', flexDirection: 'row', columnGap: hspt(2) },
  // Smaller where they are many.
  medal: { flexShrink: 1 },
}));
