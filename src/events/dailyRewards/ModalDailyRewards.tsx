import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import { CommonModalContainer, ModalHeaderBar } from '../../frame';
import { ModalFooter } from './ModalFooter';
import { RewardCard } from './RewardCard';

const ROWS = [[1, 2, 3], [4, 5, 6], [7]];

/** Rewards for seven days in a row. The player can go on when today's are collected, or cannot be. */
export function ModalDailyRewards() {
  const styles = useStyles();
  const rewards = useAppSelector(({ userAccount }) => userAccount.dailyRewards.calendar.rewards);
  return (
    <CommonModalContainer>
      <ModalHeaderBar title="Welcome back" />
      <View style={styles.panel}>
        {ROWS.map((days) => (
          <View key={days[0]} style={styles.row}>
            {days.map((day) => (
              <RewardCard key={day} rewards={rewards[day - 1] ?? []} rewardDay={day} />
            ))}
          </View>
        ))}
      </View>
      <ModalFooter />
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  panel: { width: '100%', gap: vspt(4), paddingVertical: vspt(5), backgroundColor: 'rgba(21, 22, 28, 0.6)' },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
}));
