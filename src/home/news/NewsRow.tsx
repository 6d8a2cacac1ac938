import { StyleSheet, Text } from 'react-native';
import { COLLECTABLE_NEWS_ITEMS, useAppSelector, useScale } from '../../core';
import { AvatarImage, UserAvatar } from '../../emblems';
import { useIsPaidSince } from '../../frame';
import { type Announcement, NewsTypes } from '../../protocol';
import { Button, ImageIcon, LinearGradient, Translation } from '../../ui';
import { EventAction, type EventActionProps, nameOfNews } from './EventAction';
import { ALERT_TIME } from './newsTime';
import { NewsEventTime, NewsRowContainer, ROW_BUTTON_WIDTH, useRowText } from './rowParts';

const TEXTS: Partial<Record<number, string>> = {
  [NewsTypes.GIFT]: 'sent you a gift',
  [NewsTypes.SCORED]: 'scored against you',
  [NewsTypes.TRIED_TO_SCORE]: 'tried to score against you',
  [NewsTypes.LEVEL_10]: 'has reached Level 10!',
  [NewsTypes.FACEBOOK]: 'successfully connected with Facebook',
  [NewsTypes.MVP_PASS]: 'got the <b>MVP PASS</b>',
  [NewsTypes.BONUS_GIFT]: 'sent you a bonus gift',
};

const HIGHLIGHTS: Partial<Record<number, readonly [string, string, string]>> = {
  [NewsTypes.MVP_PASS]: ['rgba(255,120,0,0.22)', 'rgba(255,136,52,0.87)', 'rgba(255,120,0,0.22)'],
  [NewsTypes.BONUS_GIFT]: ['rgba(52,128,255,0.22)', 'rgba(52,128,255,0.87)', 'rgba(52,128,255,0.22)'],
};

function Highlight({ type }: { type: number }) {
  const colors = HIGHLIGHTS[type];
  if (!colors) return null;
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[StyleSheet.absoluteFill, { opacity: 0.7 }]}
    />
  );
}

/** What another player has done. */
export function NewsRow({ event, gifts }: EventActionProps) {
  const styles = useRowText();
  const { vspt, hspt, boxShrink } = useScale();
  const { id, type, sender, elapsed, updatedAt } = event;
  const isPaid = useIsPaidSince(nameOfNews(id), updatedAt);
  const collected = event.collected || isPaid;
  const isLate = (age: number) => COLLECTABLE_NEWS_ITEMS.includes(type) && !collected && age > ALERT_TIME;
  return (
    <NewsRowContainer
      highlight={<Highlight type={type} />}
      avatar={<UserAvatar avatar={sender?.avatar} height={vspt(18) * boxShrink} profileOf={sender} />}
      title={
        <>
          <Text numberOfLines={1} style={styles.name}>
            {sender?.playerUsername}
          </Text>
          <NewsEventTime elapsed={elapsed} updatedAt={updatedAt} isLate={isLate} />
        </>
      }
      text={
        <Translation textStyles={styles.text} textContainer numberOfLines={1}>
          {TEXTS[type] ?? ''}
        </Translation>
      }
    >
      {type === NewsTypes.MVP_PASS && <ImageIcon type="MVP_PASS" propStyles={{ width: hspt(50) }} />}
      <EventAction event={{ ...event, collected }} gifts={gifts} />
    </NewsRowContainer>
  );
}

/** The start and the duration of the player's protection from losing skill. */
export function SkillProtectionRow({ event }: Pick<EventActionProps, 'event'>) {
  const styles = useRowText();
  const { vspt } = useScale();
  const { activeFor = 0, elapsed, updatedAt } = event;
  const inHours = activeFor > 3600;
  return (
    <NewsRowContainer
      avatar={<ImageIcon type="SKILL_PROTECTION" height={vspt(14)} />}
      title={
        <>
          <Translation textStyles={styles.name}>SKILL PROTECTION</Translation>
          <NewsEventTime elapsed={elapsed} updatedAt={updatedAt} />
        </>
      }
      text={
        <Translation textStyles={styles.text} values={{ number: Math.floor(activeFor / (inHours ? 3600 : 60)) }}>
          {inHours ? 'became active for #number#h' : 'became active for #number#m'}
        </Translation>
      }
    />
  );
}

export function AnnouncementsRow({ onRead }: { onRead: (announcement: Announcement) => void }) {
  const styles = useRowText();
  const { vspt, hspt, boxShrink } = useScale();
  const announcement = useAppSelector(({ userAccount }) => userAccount.announcements[0]);
  if (!announcement) return null;
  return (
    <NewsRowContainer
      avatar={<AvatarImage avatarUri="player_admin" height={vspt(18) * boxShrink} />}
      title={
        <>
          <Translation textStyles={styles.name} numberOfLines={1}>
            {announcement.newsTitle}
          </Translation>
          <NewsEventTime elapsed={announcement.elapsed} isAfterSentence />
        </>
      }
    >
      <Button onPress={() => onRead(announcement)} propStyles={{ width: hspt(ROW_BUTTON_WIDTH), height: vspt(18) }}>
        READ
      </Button>
    </NewsRowContainer>
  );
}
