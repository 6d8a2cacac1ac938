/*
 * Shows the rules pane while `mvpInfo` is set in the store. In a special season it offers two
 * tabs; otherwise the points are the whole content.
 */
import { useState } from 'react';
import { createStyles, useAppSelector, useInnerPage } from '../../core';
import { Coverable, ModalGround, SectionTabs } from '../../ui';
import { TabMvpPoints } from './TabMvpPoints';
import { TabRewards } from './TabRewards';

const TABS = ['MVP POINTS', 'REWARDS'] as const;

/** The rules, over the sections of the modal. */
export function MvpInfo() {
  const styles = useStyles();
  const isOpen = useAppSelector(({ mvpModal }) => mvpModal.mvpInfo);
  // Called with the flag even while closed, because it is a hook and may not follow the early
  // return.
  useInnerPage(isOpen);
  const hasBoosters = useAppSelector(({ userAccount }) => userAccount.hasSpecialSeason);
  // Kept while the pane is closed, as long as this component stays mounted, so reopening shows the
  // last tab.
  const [activeTab, setActiveTab] = useState<(typeof TABS)[number]>('MVP POINTS');
  if (!isOpen) return null;
  return (
    <Coverable isCovered={false} takesFocus style={styles.pane}>
      <ModalGround at="foot" />
      {hasBoosters && <SectionTabs tabs={TABS} activeTab={activeTab} onPress={setActiveTab} />}
      {hasBoosters && activeTab === 'REWARDS' ? <TabRewards /> : <TabMvpPoints />}
    </Coverable>
  );
}

const useStyles = createStyles(({ MODAL_LARGE_CONTENT_CONTAINER_HEIGHT }) => ({
  pane: { position: 'absolute', bottom: 0, width: '100%', height: MODAL_LARGE_CONTENT_CONTAINER_HEIGHT },
}));
