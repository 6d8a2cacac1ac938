import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ModalHeaderBar,
  useCloseModal,
} from '../../frame';
import { logAnalyticsEvent } from '../../platform/analytics';
import { ImageIcon, Touchable, Translation } from '../../ui';
import { rateAfterPause } from './rate';

const RATINGS = [1, 2, 3, 4, 5] as const;

function ModalStars() {
  const styles = useStyles();
  const { vspt } = useScale();
  const [selected, setSelected] = useState(0);
  const close = useCloseModal();
  const press = (rating: number) => {
    setSelected(rating);
    rateAfterPause(rating, close);
  };
  return (
    <View role="radiogroup" style={styles.stars}>
      {RATINGS.map((rating) => (
        <Touchable
          key={rating}
          accessibilityRole="radio"
          accessibilityState={{ checked: rating === selected }}
          label={`${rating} / ${RATINGS.length}`}
          onPress={() => press(rating)}
        >
          <ImageIcon type={rating <= selected ? 'STAR_FULL' : 'STAR_EMPTY'} height={vspt(22)} />
        </Touchable>
      ))}
    </View>
  );
}

/** Asks the player to rate the game. */
export function ModalRatingStars() {
  const styles = useStyles();
  const close = useCloseModal();
  const leave = () => {
    close();
    logAnalyticsEvent('app_rating_close').catch(() => undefined);
  };
  return (
    <CommonModalContainer floor="modal_floor">
      <ModalHeaderBar onClose={leave} propStyles={styles.bar} />
      <CommonModalHeader title="HOOPVALE?" propStyles={styles.header}>
        <Translation textStyles={styles.question}>How much do you enjoy</Translation>
      </CommonModalHeader>
      <CommonModalBgContainer bgUri="bg_rating" />
      <CommonModalFooterContainer>
        <ModalStars />
      </CommonModalFooterContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  bar: { backgroundColor: 'transparent' },
  header: { flexDirection: 'column-reverse' },
  question: text.p7,
  stars: { flexDirection: 'row', columnGap: hspt(10) },
}));
