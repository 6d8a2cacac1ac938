import { View } from 'react-native';
import {
  createStyles,
  months,
  useAppSelector,
  usePlayerUsername,
  useScale,
  useTranslation,
  ZENDESK_URL,
} from '../../core';
import { UserAvatar } from '../../emblems';
import { Dialog, DialogButton, LogOutButton } from '../../frame';
import { canOpenLink, openLink } from '../../platform/links';
import { UserId } from '../../profile';
import type { BanData } from '../../protocol';
import { FitText, hardTextShadow, ImageIcon, Translation } from '../../ui';

export const PERMANENT = 4;

const REASONS: Record<number, string> = {
  1: 'Reason: Spam',
  2: 'Reason: Hate',
  3: 'Reason: Exploit',
  4: 'Reason: Multiple accounts',
  5: 'Reason: Unjustified refund',
};

function BannedScreenHeader({ ban }: { ban: BanData }) {
  const styles = useStyles();
  const end = new Date(ban.expiresAt);
  const month = useTranslation(months[end.getMonth()] ?? '');
  const reason = REASONS[ban.reason];
  return (
    <>
      <Translation textStyles={styles.title} values={{ date: `${end.getDate()} ${month}` }}>
        {ban.type === PERMANENT ? 'PERMANENTLY BANNED' : 'BANNED UNTIL #date#'}
      </Translation>
      {reason && <Translation textStyles={styles.reason}>{reason}</Translation>}
    </>
  );
}

function BannedUser() {
  const styles = useStyles();
  const { vspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  return (
    <>
      <View>
        <UserAvatar avatar={avatar} height={vspt(41)} />
        <ImageIcon type="BAN" height={vspt(14)} propStyles={styles.sign} />
      </View>
      <FitText style={styles.name}>{usePlayerUsername()}</FitText>
    </>
  );
}

export function ModalActions() {
  const styles = useStyles();
  const contact = async () => {
    if (await canOpenLink(ZENDESK_URL)) await openLink(ZENDESK_URL);
  };
  return (
    <View style={styles.actions}>
      <LogOutButton propStyles={styles.button} />
      {ZENDESK_URL !== '' && (
        <DialogButton color="grey" propStyles={styles.button} onPress={contact}>
          CONTACT
        </DialogButton>
      )}
    </View>
  );
}

export function BanDialog({ ban }: { ban: BanData }) {
  const styles = useStyles();
  return (
    <Dialog
      mood="warning"
      header={<BannedScreenHeader ban={ban} />}
      headerStyles={styles.header}
      picture="bg_blured_field"
      scene={<BannedUser />}
      footerStyles={styles.footer}
    >
      <UserId textStyle={styles.id} />
      <ModalActions />
    </Dialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: { justifyContent: 'flex-end', paddingBottom: vspt(6) },
  title: { ...text.h5small, ...hardTextShadow, textTransform: 'uppercase' },
  reason: { ...text.p7small, marginTop: vspt(3) },
  sign: { position: 'absolute', top: vspt(12), left: -vspt(7) },
  name: { ...text.h7, ...hardTextShadow, marginTop: vspt(3) },
  footer: { justifyContent: 'flex-start', paddingTop: vspt(10) },
  id: text.p7small,
  actions: { flexDirection: 'row', marginTop: vspt(10) },
  button: { marginHorizontal: hspt(5) },
}));
