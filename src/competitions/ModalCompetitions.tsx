import { useState } from 'react';
import { createStyles, dispatch } from '../core';
import { LEAGUE_TYPE } from '../protocol';
import { CommonModalContainer, ModalBackdrop, PagesBar } from '../frame';
import { toggleHomeScreenCompetitionsList } from '../home';
import { ModalTrainings } from '../training';
import { Coverable, LinearGradient, SlidingPage, WORLDS } from '../ui';
import { ModalKnockouts } from './knockout/ModalKnockouts';
import { ModalLeague } from './league/ModalLeague';
import { CompetitionsList, type Selection } from './list/CompetitionsList';

interface SelectedCompetitionProps {
  selection: Selection;
  showsRules: boolean;
  onShowRules: () => void;
}

function SelectedCompetition({ selection, ...rules }: SelectedCompetitionProps) {
  if (Array.isArray(selection)) return <ModalTrainings trainings={selection} {...rules} />;
  const Panel = selection.type === LEAGUE_TYPE ? ModalLeague : ModalKnockouts;
  return <Panel competition={selection} {...rules} />;
}

const titleOf = (selection: Selection | null) => {
  if (!selection) return 'Competitions';
  return Array.isArray(selection) ? 'Training' : selection.name;
};

/** The list of the season's competitions, one of them, or its rules; the back button leads from page to page. */
export function ModalCompetitions() {
  const styles = useStyles();
  const [selection, setSelection] = useState<Selection | null>(null);
  const [showsRules, setShowsRules] = useState(false);
  const close = () => dispatch(toggleHomeScreenCompetitionsList(false));
  const goBack = () => {
    if (showsRules) setShowsRules(false);
    else if (selection) setSelection(null);
    else close();
  };
  return (
    <ModalBackdrop style={styles.aboveMenu}>
      <CommonModalContainer world="competitions" propStyles={styles.frame}>
        <PagesBar
          title={showsRules ? 'Info' : titleOf(selection)}
          hasPage={Boolean(selection)}
          goBack={goBack}
          onClose={close}
        />
        <Coverable isCovered={Boolean(selection)} style={styles.list}>
          <CompetitionsList onSelect={setSelection} />
          <LinearGradient {...FADE} style={styles.fade} />
        </Coverable>
        <SlidingPage subject={selection}>
          {(shown) => (
            <SelectedCompetition selection={shown} showsRules={showsRules} onShowRules={() => setShowsRules(true)} />
          )}
        </SlidingPage>
      </CommonModalContainer>
    </ModalBackdrop>
  );
}

const [, , FOOT] = WORLDS.competitions.ground;
const FADE = { colors: [`rgba(${FOOT}, 0)`, `rgb(${FOOT})`], locations: [0, 0.7] } as const;

const useStyles = createStyles(({ vspt, MENU_HEIGHT, MODAL_HEADER_BAR_HEIGHT, MODAL_STANDARD_HEIGHT }) => ({
  aboveMenu: { paddingBottom: MENU_HEIGHT },
  frame: { height: MODAL_STANDARD_HEIGHT },
  list: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
  fade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: vspt(15),
    borderBottomLeftRadius: vspt(3),
    borderBottomRightRadius: vspt(3),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
}));
