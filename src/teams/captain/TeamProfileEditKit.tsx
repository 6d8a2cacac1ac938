import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, readState, setTeamKitEdit, useAppSelector, useLoad } from '../../core';
import { getRandomShirt, KitGenerator } from '../../emblems';
import { LoadedView } from '../../frame';
import type { Shirt } from '../../protocol';
import { SlidingPage } from '../../ui';
import { getTeamKit } from '../api';

/** The team's kit with the player's own number; for a team without a kit, the player's own shirt. */
const firstKit = (kit?: Shirt): Shirt => {
  const { userAvatar } = readState().userProfile;
  const own = userAvatar?.type === 'json' ? userAvatar.data : null;
  if (!kit) return own ?? getRandomShirt();
  return { ...kit, shirtNumber: own?.shirtNumber ?? getRandomShirt().shirtNumber };
};

function KitEditor({ saved }: { saved?: Shirt }) {
  const [kit] = useState(() => firstKit(saved));
  return <KitGenerator kit={kit} onSave={() => dispatch(setTeamKitEdit(false))} />;
}

function KitPage() {
  const styles = useStyles();
  const load = useLoad('kit', { request: getTeamKit });
  return (
    <View style={styles.page}>
      <LoadedView load={load}>{({ shirt }) => <KitEditor saved={shirt} />}</LoadedView>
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
