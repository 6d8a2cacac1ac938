import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { ImageIcon, paleText, Picture, Translation } from '../../ui';
import { ROW_INSET } from '../../frame';
import { MANAGER_ACTIONS_CONTAINER_WIDTH, SQUAD_SEPARATOR_HEIGHT, STATUS_CONTAINER_WIDTH } from './sizes';

function SquadSeparator({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.bar}>{children}</View>;
}

/** The heading of the members who cannot play matches yet. */
export function RequiredLevelBox() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <SquadSeparator>
      <Picture name="btn_locked" style={{ height: vspt(10) }} />
      <Translation textStyles={styles.text} icons={[{ type: 'ACADEMY_3', propStyles: { height: vspt(9) } }]}>
        Finish #icon# Academy III to join
      </Translation>
    </SquadSeparator>
  );
}

/** The heading of the players who have applied. */
export function MemberRequests() {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <SquadSeparator>
      <ImageIcon type="MEMBER_REQUESTS_BTN" height={vspt(10)} />
      <View style={styles.title}>
        <Translation textStyles={styles.text}>Member Requests</Translation>
      </View>
      <Translation textStyles={styles.status} numberOfLines={1} adjustsFontSizeToFit>
        Expires in
      </Translation>
      <View style={styles.actions} />
    </SquadSeparator>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: vspt(SQUAD_SEPARATOR_HEIGHT),
    gap: hspt(8),
    paddingLeft: hspt(12),
    paddingRight: hspt(ROW_INSET),
    backgroundColor: 'rgb(21, 22, 28)',
  },
  title: { flex: 1, alignItems: 'flex-start' },
  text: text.p8,
  status: { ...text.p8, width: vspt(STATUS_CONTAINER_WIDTH) * aspectRatioScale, ...paleText },
  actions: { width: hspt(MANAGER_ACTIONS_CONTAINER_WIDTH) },
}));
