import { useEffect, useState } from 'react';
import {
  dispatch,
  type MultipleSession,
  requestAccount,
  setMultipleSession,
  setSocketOpened,
  TesselWS,
  useAppSelector,
  useChannel,
  userChannel,
} from '../../../core';
import { useIsInForeground } from '../../../platform/useIsInForeground';
import { type LiveNews, NewsEventNotification } from './NewsEventNotification';
import {
  handleMvpRankingsQualifiedEvent,
  handleNewsEvent,
  handleUserAlert,
  handleUserNotice,
  handleWebshopEvent,
} from './playerEvents';

/** Hears what happens to the player, and sees to it that he plays on one device at a time. */
export function UserChannel() {
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const [news, setNews] = useState<LiveNews[]>([]);
  const channelId = useIsInForeground() ? userId : 0;

  const stepBack = (reason: MultipleSession) => {
    dispatch(setMultipleSession(reason));
    dispatch(setSocketOpened(false));
  };

  useChannel(
    userChannel,
    channelId,
    {
      NewsEventCreated: (event) => {
        setNews((others) => [...others, event]);
        handleNewsEvent(event);
      },
      // It may come late, or twice: the account lists what still holds, and says what has become of the team.
      UserEventCreated: requestAccount,
      UserAlertCreated: handleUserAlert,
      UserNoticeCreated: handleUserNotice,
      WebshopEventCreated: () => void handleWebshopEvent().catch(requestAccount),
      MvpRankingsQualifiedEventCreated: handleMvpRankingsQualifiedEvent,
    },
    {
      whispers: {
        'new-session': () => userChannel(userId).whisper('current-session'),
        'current-session': () => stepBack('activeSession'),
        'old-session': () => stepBack('connectionLost'),
      },
      onReturn: requestAccount,
    },
  );

  useEffect(() => {
    if (!channelId) return;
    return TesselWS.Echo?.onReady(() => userChannel(channelId).whisper('new-session'));
  }, [channelId]);

  const removeNews = (ended: LiveNews) => setNews((others) => others.filter((event) => event !== ended));
  return news.map((event) => (
    <NewsEventNotification key={event.newsEventId} event={event} onAnimationEnd={() => removeNews(event)} />
  ));
}
