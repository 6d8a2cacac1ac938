import { Text, View } from 'react-native';
import { createStyles, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { Dialog, DialogButton, useCloseModal } from '../../frame';
import type { SquadPlayer } from '../../protocol';
import { hardTextShadow, ImageIcon, Translation } from '../../ui';

/** Confirms to the captain that the member was kicked. */
export function ModalKickedPlayer({ player: { user } }: { player: SquadPlayer }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const close = useCloseModal();
  return (
    <Dialog
      title="KICKED"
      mood="warning"
      picture="bg_blured_field"
      scene={
        <>
          <View>
            <UserAvatar avatar={user.avatar} height={vspt(40)} />
            <ImageIcon type="BAN" height={vspt(18)} propStyles={styles.ban} />
          </View>
          <Text style={styles.name} numberOfLines={1}>
            {user.playerUsername}
          </Text>
        </>
      }
    >
      <Translation textStyles={styles.text} textContainer values={{ name: user.playerUsername }}>
        {'<b>#name#</b> has been kicked!'}
      </Translation>
      <DialogButton onPress={close}>OK</DialogButton>
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  ban: { position: 'absolute', left: -vspt(6), bottom: -vspt(2) },
  name: { ...text.h7, ...hardTextShadow, marginTop: vspt(4) },
  text: { ...text.p7, marginBottom: vspt(10), textAlign: 'center' },
}));
