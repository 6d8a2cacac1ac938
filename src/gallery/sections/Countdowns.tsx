/*
 * Lays out samples of countdowns, dates and match times on three shelves, all reckoned from the
 * one moment at which the section was first rendered. Hours are turned into milliseconds and added
 * to that moment, so the samples stay relative to it: -24 gives a day before and 24 * 9 nine days
 * ahead.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { CountdownTimer, FormattedDate, HourglassIcon, MatchTime } from '../../ui';
import { Shelf } from '../Shelf';

const HOUR = 3_600_000;

export function Countdowns() {
  const { vspt, hspt } = useScale();
  const styles = useStyles();
  // The initializer runs once, so a later render does not move the start of the countdowns or
  // shift the dates.
  const [opened] = useState(() => Date.now());
  return (
    <>
      <Shelf name="Countdowns">
        <HourglassIcon propStyles={{ height: vspt(6) }} />
        <CountdownTimer endsIn={3725} updatedAt={opened} textStyle={styles.text} />
        <CountdownTimer endsIn={3725} updatedAt={opened} format="mm:ss" textStyle={styles.text} />
        <CountdownTimer endsIn={5} updatedAt={opened} textStyle={styles.text} />
      </Shelf>
      <Shelf name="Days">
        {[-24, 0, 24, 24 * 9].map((hours) => (
          <FormattedDate key={hours} date={opened + hours * HOUR} />
        ))}
      </Shelf>
      <Shelf name="Match times" style={{ gap: hspt(30), alignItems: 'flex-end' }}>
        {[0.02, 24, 24 * 9].map((hours) => (
          <View key={hours}>
            <MatchTime UTC={opened + hours * HOUR} />
          </View>
        ))}
        <MatchTime UTC={opened + 24 * HOUR} isSmall />
      </Shelf>
    </>
  );
}

const useStyles = createStyles(({ text }) => ({ text: text.h7 }));
