import { useState } from 'react';
import { Text, View } from 'react-native';
import { createStyles, MAX_MATCHDAYS, useAppSelector, useScale } from '../../core';
import { CompetitionHeaderContainer, CompetitionInfoButton, ModalHeaderBar, useCloseModal } from '../../frame';
import { hardTextShadow, ImageIcon, Passing, Picture, Tooltip, Translation } from '../../ui';

/** What one, two and three clovers in one flip are worth. */
const WORTH = [1, 2, 5];

function CloverInfo({ onEnd }: { onEnd: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <Passing fadesIn style={styles.info} onAnimationEnd={onEnd}>
      <Tooltip arrow="top" arrowStyles={styles.arrow}>
        {WORTH.map((worth, index) => (
          <View key={worth} style={styles.row}>
            {WORTH.map((slot, place) =>
              place <= index ? (
                <Picture key={slot} name="clover_mini_card" style={styles.card} />
              ) : (
                <View key={slot} style={[styles.card, styles.emptyCard]} />
              ),
            )}
            <Translation textStyles={styles.hit} values={{ number: index + 1 }}>
              {index === 0 ? 'Hit #number# symbol' : 'Hit #number# symbols'}
            </Translation>
            <Text style={styles.worth}>{`+${worth}`}</Text>
            <ImageIcon type="CLOVER" height={vspt(8)} />
          </View>
        ))}
      </Tooltip>
    </Passing>
  );
}

/** The day and the rules are only shown once the tiers are loaded. */
export function LuckySeasonHeader({ hasTiers }: { hasTiers: boolean }) {
  const styles = useStyles();
  const matchday = useAppSelector(({ userAccount }) => userAccount.season.matchday);
  const [isExplained, setIsExplained] = useState(false);
  const close = useCloseModal();
  return (
    <View style={styles.header}>
      <CompetitionHeaderContainer
        bgUri="bg_lucky_rewards_header"
        bar={<ModalHeaderBar title="Event" onClose={close} />}
      >
        <View style={styles.titles}>
          <Translation textStyles={styles.title}>LUCKY SEASON</Translation>
          {hasTiers && (
            <Translation textStyles={styles.day} values={{ matchday, matchdays: MAX_MATCHDAYS }}>
              Day #matchday#/#matchdays#
            </Translation>
          )}
        </View>
        {hasTiers && <CompetitionInfoButton onPress={() => setIsExplained(true)} />}
      </CompetitionHeaderContainer>
      {isExplained && <CloverInfo onEnd={() => setIsExplained(false)} />}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: { zIndex: 1, width: '100%' },
  titles: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.h5, ...hardTextShadow },
  day: { ...text.p7small, ...hardTextShadow, marginTop: vspt(2) },
  info: { position: 'absolute', top: '100%', right: hspt(8) },
  arrow: { right: hspt(10) },
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: vspt(1.5) },
  card: { height: vspt(10), aspectRatio: 3 / 4, marginRight: hspt(3) },
  emptyCard: { borderRadius: vspt(1), backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  hit: { ...text.p8small, color: 'black', marginHorizontal: hspt(6) },
  worth: { ...text.h8small, color: 'black', marginRight: hspt(3) },
}));
