import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { createStyles, gstyles, useScale } from '../core';
import { dayLabel, type Moment } from './dates';
import { Translation } from './Translation';
import { useToday } from './useToday';

interface FormattedDateProps {
  date: Moment;
  textStyles?: StyleProp<TextStyle>;
}

/** A day: "TODAY", the days next to it by name, others as day and month. */
export function FormattedDate({ date, textStyles }: FormattedDateProps) {
  const styles = useStyles();
  return <DayLabel date={date} textStyles={[styles.text, textStyles]} />;
}

export function DayLabel({ date, textStyles }: FormattedDateProps) {
  const { hspt } = useScale();
  const label = dayLabel(date, useToday());
  if (typeof label === 'string') return <Translation textStyles={textStyles}>{label}</Translation>;
  return (
    <View style={[gstyles.row, { columnGap: hspt(2) }]}>
      <Text style={textStyles}>{label.day}</Text>
      <Translation textStyles={textStyles}>{label.month}</Translation>
    </View>
  );
}

const useStyles = createStyles(({ letters, text, aspectRatioScale }) => ({
  text: {
    ...text.h8,
    textTransform: 'uppercase',
    letterSpacing: -0.3,
    lineHeight: letters(5.5) * aspectRatioScale,
  },
}));
