import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { createStyles } from '../../core';

/** The entries of a settings page, below the profile's bar. */
export function SettingsPageContent({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.bars} showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
  );
}

const useStyles = createStyles(({ vspt, hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { width: '100%', marginTop: MODAL_HEADER_BAR_HEIGHT },
  bars: { paddingTop: vspt(6), paddingHorizontal: hspt(8) },
}));
