import { createStyles, useScale } from '../../core';
import { AnimatedAlert, Picture, Touchable } from '../../ui';
import { useChat } from '../chatKinds';
import { hasNewMessage } from '../../frame';

/** Scrolls to the newest message. */
export function ChatScrollButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isShown = useChat(({ hasScrollBtn }) => hasScrollBtn);
  const hasAlert = useChat(hasNewMessage);
  return (
    isShown && (
      <Touchable label="Newest messages" onPress={onPress} hitSlop={vspt(4)} style={styles.button}>
        <Picture name="btn_chat_scroll" style={styles.picture} />
        {hasAlert && <AnimatedAlert propStyles={styles.alert} />}
      </Touchable>
    )
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  button: { position: 'absolute', right: hspt(8), bottom: vspt(6) },
  picture: { width: vspt(18), height: vspt(18) },
  alert: { position: 'absolute', top: -vspt(3), right: -vspt(3), height: vspt(9) },
}));
