import { Text, View } from 'react-native';
import { createStyles, useTranslation } from '../../core';
import { InfoButton, Passing, Tooltip, Translation } from '../../ui';

const CONDITIONS = [
  'You play the Match',
  'You shoot at least once',
  'You score at least one basket',
  'Your team wins the match',
  'Your team scores more than 100 points',
  'Your team concedes less than 100 points',
] as const;

function Condition({ children }: { children: (typeof CONDITIONS)[number] }) {
  const styles = useStyles();
  return <Text style={styles.condition}>{`• ${useTranslation(children)}`}</Text>;
}

interface RewardsInfoProps {
  hasTooltip: boolean;
  isExplained: boolean;
  onExplain: (isExplained: boolean) => void;
}

/** The heading of a match's rewards; its button explains what makes them grow. */
export function RewardsInfo({ hasTooltip, isExplained, onExplain }: RewardsInfoProps) {
  const styles = useStyles();
  return (
    <View style={styles.heading}>
      <Translation textStyles={styles.title}>Total Rewards</Translation>
      {hasTooltip && (
        <View>
          <InfoButton onPress={() => onExplain(true)} propStyles={styles.info} />
          {isExplained && (
            <Passing fadesIn style={styles.place} onAnimationEnd={() => onExplain(false)}>
              <Tooltip arrow="bottom" arrowStyles={styles.arrow}>
                <Translation textStyles={styles.condition}>Rewards for the match grow if:</Translation>
                {CONDITIONS.map((condition) => (
                  <Condition key={condition}>{condition}</Condition>
                ))}
              </Tooltip>
            </Passing>
          )}
        </View>
      )}
    </View>
  );
}

const WIDTH = 300;

const useStyles = createStyles(({ hspt, letters, text }) => ({
  heading: { zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  title: text.p7,
  info: { marginLeft: hspt(2) },
  place: { position: 'absolute', bottom: '100%', left: '50%', width: hspt(WIDTH), marginLeft: -hspt(WIDTH / 2) },
  arrow: { alignSelf: 'center' },
  condition: { ...text.p8small, color: 'black', lineHeight: letters(8) },
}));
