import { Text, View } from 'react-native';
import { createStyles, fonts, ModalTypes, numberToStringWithSeparator, openAfresh, useScale } from '../../../core';
import { UserAvatar } from '../../../emblems';
import { NotificationToast } from '../../../frame';
import { GIFT_ICONS } from '../../../home';
import { NewsTypes, type UserChannelEvents } from '../../../protocol';
import { ImageIcon, Touchable, Translation } from '../../../ui';

export type LiveNews = UserChannelEvents['NewsEventCreated'];

/** All other news bring a gift. */
const PHRASES: Partial<Record<number, string>> = {
  [NewsTypes.SCORED]: 'scored against you',
  [NewsTypes.TRIED_TO_SCORE]: 'tried to score against you',
  [NewsTypes.LEVEL_10]: 'has reached Level 10!',
};

function Amount({ change, isLoss }: { change: NonNullable<LiveNews['gift']>; isLoss: boolean }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const icon = GIFT_ICONS[change.type]?.icon;
  return (
    <>
      <Text style={isLoss ? styles.loss : styles.gain}>
        {isLoss ? '-' : '+'}
        {numberToStringWithSeparator(change.amount)}
      </Text>
      {icon && <ImageIcon type={icon} height={vspt(8)} />}
    </>
  );
}

function Outcome({ type, damage, gift }: LiveNews) {
  const { vspt } = useScale();
  if (type === NewsTypes.BONUS_GIFT) return <ImageIcon type="PACK_GIFT" height={vspt(11)} />;
  const change = damage ?? gift;
  return change && <Amount change={change} isLoss={!!damage} />;
}

/** Announces what another player has just done to this one, or for him. */
export function NewsEventNotification({ event, onAnimationEnd }: { event: LiveNews; onAnimationEnd: () => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { sender, type } = event;
  return (
    <NotificationToast onAnimationEnd={onAnimationEnd}>
      <Touchable style={styles.row} onPress={() => openAfresh({ type: ModalTypes.News })}>
        <View>
          {sender && <UserAvatar avatar={sender.avatar} height={vspt(17)} />}
          <ImageIcon type="NEWS" height={vspt(11)} propStyles={sender && styles.news} />
        </View>
        <View style={styles.message}>
          <Text style={styles.name} numberOfLines={1}>
            {sender?.playerUsername}
          </Text>
          <Translation textStyles={styles.phrase} numberOfLines={1}>
            {PHRASES[type] ?? 'sent you a gift'}
          </Translation>
        </View>
        <Outcome {...event} />
      </Touchable>
    </NotificationToast>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: hspt(10) },
  news: { position: 'absolute', right: -vspt(4), bottom: -vspt(2) },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: hspt(10) },
  name: { ...text.p8, fontFamily: fonts.mainFFB, flexShrink: 1, marginRight: hspt(4) },
  phrase: text.p8,
  loss: { ...text.p7, marginRight: hspt(3), color: 'rgb(247, 62, 62)' },
  gain: { ...text.p7, marginRight: hspt(3), color: 'rgb(59, 176, 74)' },
}));
