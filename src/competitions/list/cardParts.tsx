import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createStyles, dateOf, months, type PictureName, useTranslation } from '../../core';
import { hairline, Picture, Touchable, Translation, useToday } from '../../ui';

interface CardBackgroundProps {
  bgUri: PictureName;
  isDisabled: boolean;
  onPress: () => void;
  children: ReactNode;
}

export function CardBackground({ bgUri, isDisabled, onPress, children }: CardBackgroundProps) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={[styles.card, !isDisabled && styles.lit]}>
      <Picture name={bgUri} style={[StyleSheet.absoluteFill, styles.poster]} />
      <View style={[styles.edge, !isDisabled && styles.litEdge]} />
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
    lit: { borderRadius: vspt(3), boxShadow: '0 2px 14px rgba(255, 178, 84, 0.4)' },
    poster: { borderRadius: vspt(3) },
    edge: {
      ...StyleSheet.absoluteFill,
      borderWidth: hairline,
      borderColor: 'rgba(190, 206, 255, 0.4)',
      borderRadius: vspt(3),
    },
    litEdge: { borderWidth: 3 * hairline, borderColor: 'rgb(255, 214, 138)' },
    texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', paddingRight: hspt(20) },
    name: { ...text.h5, ...shadow, textAlign: 'left', textTransform: 'uppercase' },
    statusLine: { justifyContent: 'flex-start' },
    status: { ...text.p7small, ...shadow, textAlign: 'left' },
    bold: { fontFamily: text.h7.fontFamily },
    month: { textTransform: 'uppercase' },
    grey: { color: 'rgb(157, 157, 157)' },
  };
});
