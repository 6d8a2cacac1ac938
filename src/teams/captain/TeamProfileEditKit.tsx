import { View } from 'react-native';
import { createStyles, dispatch, readState, setTeamKitEdit, useAppSelector, useLoad } from '../../core';
import { getRandomShirt, positionOfPattern, setShirtDetails, ShirtGenerator } from '../../emblems';
import { LoadFailure } from '../../frame';
import type { Shirt } from '../../protocol';
import { LoadingContainer, SlidingPage } from '../../ui';
import { getTeamKit } from '../api';

/** The team's kit with the player's own number; for a team without a kit, the player's own shirt. */
const firstKit = (kit?: Shirt): Shirt => {
  const { userAvatar } = readState().userProfile;
  const own = userAvatar?.type === 'json' ? userAvatar.data : null;
  if (!kit) return own ?? getRandomShirt();
  return { ...kit, shirtNumber: own?.shirtNumber ?? getRandomShirt().shirtNumber };
};

function KitPage() {
  const styles = useStyles();
  const { isLoading, failure, loadAgain } = useLoad('kit', {
    request: getTeamKit,
    onAnswer: ({ shirt: kit }) => {
      // The captain may already be editing.
      if (readState().shirtEditorModal.isFilled) return;
      const shirt = firstKit(kit);
      dispatch(setShirtDetails({ shirt, shirtPosition: positionOfPattern(shirt.pattern), isTeamShirtEdit: true }));
    },
  });
  return (
    <View style={styles.page}>
      {isLoading && <LoadingContainer />}
      {failure && <LoadFailure {...failure} onRetry={loadAgain} />}
      {!isLoading && !failure && <ShirtGenerator onSave={() => dispatch(setTeamKitEdit(false))} />}
    </View>
  );
}

export function TeamProfileEditKit() {
  const isOpen = useAppSelector(({ teamProfile }) => teamProfile.editKit);
  return <SlidingPage subject={isOpen}>{() => <KitPage />}</SlidingPage>;
}

const useStyles = createStyles(({ MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', justifyContent: 'center', paddingTop: MODAL_HEADER_BAR_HEIGHT },
}));
