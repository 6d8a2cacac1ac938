import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { createStyles, type Stamped, useAppSelector, useScale } from '../../core';
import type { ActiveBooster, BoosterType } from '../../protocol';
import {
  CountdownTimer,
  HourglassIcon,
  type IconName,
  ImageIcon,
  LinearGradient,
  Passing,
  Tooltip,
  Touchable,
  Translation,
  useSecondsLeft,
} from '../../ui';
import { OutcomeContainer } from '../OutcomeLayout';

interface Look {
  icon: IconName;
  height: number;
  raises: IconName;
  raisesHeight: number;
}

const LOOKS: Record<BoosterType, Look> = {
  boosterPossession: { icon: 'BOOSTER_POSSESSION', height: 13, raises: 'POSSESSION', raisesHeight: 6 },
  boosterEnergy: { icon: 'BOOSTER_ENERGY', height: 15, raises: 'ENERGY', raisesHeight: 9 },
  boosterSkill: { icon: 'BOOSTER_SKILL', height: 13, raises: 'SKILL', raisesHeight: 9 },
};

/** In the last seconds the remaining time is shown without a press. */
const LAST_SECONDS = 30;

type Booster = Stamped<ActiveBooster>;

function BoosterInfo({ booster: { type, expiresIn, updatedAt } }: { booster: Booster }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { raises, raisesHeight } = LOOKS[type];
  return (
    <Tooltip arrow="bottom" propStyles={styles.box}>
      <View style={styles.row}>
        <ImageIcon type={raises} height={vspt(raisesHeight)} />
        <Translation textStyles={styles.name}>BOOSTER</Translation>
      </View>
      <View style={styles.row}>
        <HourglassIcon color="black" propStyles={styles.hourglass} />
        <CountdownTimer endsIn={expiresIn} updatedAt={updatedAt} textStyle={styles.time} />
      </View>
    </Tooltip>
  );
}

function RunningBooster({ booster }: { booster: Booster }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [isAsked, setIsAsked] = useState(false);
  const isEnding = useSecondsLeft(booster.expiresIn, booster.updatedAt) <= LAST_SECONDS;
  const { icon, height } = LOOKS[booster.type];
  let info: ReactNode = null;
  if (isAsked) {
    info = (
      <Passing fadesIn style={styles.tooltip} onAnimationEnd={() => setIsAsked(false)}>
        <BoosterInfo booster={booster} />
      </Passing>
    );
  } else if (isEnding) {
    info = (
      <Animated.View entering={FadeIn.duration(300)} style={styles.tooltip} pointerEvents="none">
        <BoosterInfo booster={booster} />
      </Animated.View>
    );
  }
  return (
    <View style={styles.tile}>
      <Touchable label="BOOSTER" onPress={() => setIsAsked(!isEnding)} style={styles.press}>
        <OutcomeContainer propStyles={styles.frame}>
          <LinearGradient {...GROUND} style={styles.ground} />
          <ImageIcon type={icon} height={vspt(height)} />
        </OutcomeContainer>
      </Touchable>
      {info}
    </View>
  );
}

/** The active booster, if this version of the game knows it. A press shows the remaining time. */
export function PlayerBooster() {
  const booster = useAppSelector(({ userAccount }) => userAccount.activeBooster);
  return booster && booster.type in LOOKS && <RunningBooster key={booster.type} booster={booster} />;
}

const GROUND = {
  colors: ['rgb(49, 53, 101)', 'rgb(10, 144, 117)', 'rgb(10, 103, 132)'],
  locations: [0, 0.5, 1],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  tile: { width: '50%', alignItems: 'center', paddingRight: hspt(6) },
  press: { width: '100%' },
  frame: { width: '100%' },
  ground: { ...StyleSheet.absoluteFill, right: '-50%' },
  tooltip: { position: 'absolute', zIndex: 100, bottom: vspt(23), width: hspt(200), alignItems: 'center' },
  box: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { ...text.h8, color: 'black', marginLeft: hspt(4) },
  hourglass: { height: vspt(7), marginRight: hspt(4) },
  time: { ...text.p8, color: 'black' },
}));
