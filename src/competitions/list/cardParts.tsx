import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, dateOf, months, type PictureName, useTranslation } from '../../core';
import { hairline, Picture, Touchable, Translation, useToday } from '../../ui';

const GREY = 'rgb(157, 157, 157)';

interface CardBackgroundProps {
  bgUri: PictureName;
  onPress: () => void;
  children: ReactNode;
}

export function CardBackground({ bgUri, onPress, children }: CardBackgroundProps) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Picture name={bgUri} style={StyleSheet.absoluteFill} />
      {children}
    </Touchable>
  );
}

/** Name and status beside the emblem. */
export function CardTexts({ children }: { children: ReactNode }) {
  return <View style={useStyles().texts}>{children}</View>;
}

interface CardTextProps {
  isDisabled: boolean;
}

export function CompetitionName({ name, isDisabled }: CardTextProps & { name: string }) {
  const styles = useStyles();
  return (
    <Translation textStyles={[styles.name, isDisabled && styles.grey]} numberOfLines={2} adjustsFontSizeToFit>
      {name}
    </Translation>
  );
}

interface CardStatusProps extends CardTextProps {
  isBold?: boolean;
  values?: Record<string, string | number>;
  children: string;
}

export function CardStatus({ isDisabled, isBold = false, values, children }: CardStatusProps) {
  const styles = useStyles();
  return (
    <Translation
      values={values}
      textStyles={[styles.status, isBold && styles.bold, isDisabled && styles.grey]}
      containerStyles={styles.statusLine}
    >
      {children}
    </Translation>
  );
}

/** "Starts on 5 MAR" by the player's local date; today's if none is given. */
export function StartLine({ date, isDisabled }: CardTextProps & { date?: string }) {
  const styles = useStyles();
  const today = useToday();
  const day = dateOf(date ?? today);
  const text = useTranslation('Starts on');
  const month = useTranslation(months[day.getMonth()] ?? '');
  return (
    <Text style={[styles.status, isDisabled && styles.grey]}>
      {text}
      <Text style={[styles.bold, styles.month]}>{` ${day.getDate()} ${month}`}</Text>
    </Text>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => {
  const shadow = {
    textShadowColor: 'black',
    textShadowOffset: { width: hairline, height: hairline },
    textShadowRadius: hairline,
  };
  return {
    card: {
      width: '100%',
      aspectRatio: 2.86046511627907,
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: vspt(4),
    },
    texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', paddingRight: hspt(20) },
    name: { ...text.h5, ...shadow, textAlign: 'left', textTransform: 'uppercase' },
    statusLine: { justifyContent: 'flex-start' },
    status: { ...text.p7small, ...shadow, textAlign: 'left' },
    bold: { fontFamily: text.h7.fontFamily },
    month: { textTransform: 'uppercase' },
    grey: { color: GREY },
  };
});
