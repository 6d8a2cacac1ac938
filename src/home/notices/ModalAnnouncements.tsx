import { useEffect } from 'react';
import { Image, View } from 'react-native';
import { createStyles, openSite, useAppSelector } from '../../core';
import { CommonModalContainer, ModalHeaderBar, useCloseModal } from '../../frame';
import { setItem } from '../../platform/storage';
import type { Announcement } from '../../protocol';
import { Button, Translation } from '../../ui';

/** A picture, a title and a link to the whole text. */
export function AnnouncementContainer({ announcement }: { announcement: Announcement }) {
  const styles = useStyles();
  const { imageUrl, title, externalUrl } = announcement;
  return (
    <View style={styles.panel}>
      <Image source={{ uri: imageUrl }} accessibilityLabel={title} style={styles.picture} />
      <Translation textStyles={styles.title} numberOfLines={1} adjustsFontSizeToFit>
        {title}
      </Translation>
      <Button onPress={() => openSite(externalUrl)} propStyles={styles.button} captionStyles={styles.caption}>
        READ MORE
      </Button>
    </View>
  );
}

/** Shown once to each player on each device. */
export function ModalAnnouncements() {
  const styles = useStyles();
  const close = useCloseModal();
  const announcement = useAppSelector(({ userAccount }) => userAccount.announcements[0]);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const id = announcement?.id;
  useEffect(() => {
    if (id) setItem(`lastSeenAnnouncementId_${userId}`, String(id)).catch(() => undefined);
  }, [id, userId]);
  return (
    <CommonModalContainer propStyles={styles.frame}>
      <ModalHeaderBar title="Announcement" onClose={close} />
      {announcement && <AnnouncementContainer announcement={announcement} />}
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale, MODAL_STANDARD_HEIGHT }) => ({
  frame: { height: MODAL_STANDARD_HEIGHT, justifyContent: 'flex-start' },
  panel: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    marginTop: vspt(36) * aspectRatioScale,
    borderTopLeftRadius: vspt(3),
    borderTopRightRadius: vspt(3),
    backgroundColor: 'rgba(21, 22, 28, 0.90)',
  },
  picture: { width: '73%', aspectRatio: 1, marginTop: vspt(8) },
  title: { ...text.h6small, maxWidth: '73%', marginVertical: vspt(6), textTransform: 'uppercase' },
  button: { minWidth: hspt(140), height: vspt(23) },
  caption: text.h7,
}));
