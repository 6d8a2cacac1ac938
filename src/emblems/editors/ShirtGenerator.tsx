import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, useAppSelector } from '../../core';
import type { RootState } from '../../store';
import { SectionTabs } from '../../ui';
import { restoreShirtEditor } from '../shirtEditorModal.slice';
import { ShirtColors } from './ShirtColors';
import { ShirtDetails } from './ShirtDetails';
import { ShirtGeneratorAction } from './ShirtGeneratorAction';
import { ShirtPreview } from './ShirtPreview';
import { useOwnDraft } from './useOwnDraft';

const SECTION_TABS = ['DETAILS', 'COLORS'] as const;

const readEditor = ({ shirtEditorModal }: RootState) => shirtEditorModal;

export interface ShirtGeneratorProps {
  /** Called when the shirt is saved, if the player is still editing it. */
  onSave: () => void;
}

/**
 * Edits the shirt that the parent stores with `setShirtDetails({ shirt, … })`; until then nothing can be saved. After
 * `setTeamKitEdit(true)`, which opens the page for the team's kit, it edits the kit.
 */
export function ShirtGenerator({ onSave }: ShirtGeneratorProps) {
  const styles = useStyles();
  const [tab, setTab] = useState<(typeof SECTION_TABS)[number]>('DETAILS');
  // Kept in state, since the page still slides away when the store already belongs to the next one.
  const [isTeamKit] = useState(useAppSelector(({ shirtEditorModal }) => shirtEditorModal.isTeamShirtEdit));
  useOwnDraft(readEditor, restoreShirtEditor);
  return (
    <View style={styles.frame}>
      <ShirtPreview />
      <SectionTabs tabs={SECTION_TABS} activeTab={tab} onPress={setTab} />
      <View style={styles.page}>{tab === 'COLORS' ? <ShirtColors /> : <ShirtDetails isTeamKit={isTeamKit} />}</View>
      <ShirtGeneratorAction
        isTeamKit={isTeamKit}
        isColorsTabActive={tab === 'COLORS'}
        onContinue={() => setTab('COLORS')}
        onSave={onSave}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  frame: { flex: 1, width: '100%' },
  page: { flex: 1 },
}));
