import type { EnergyData, LevelData, Reward, ShieldsData } from './balances';
import type { ChatMessage, NewsEvent, UserEvent, UserNotice } from './events';
import type { Player } from './people';
import type { PlayStory, TrainingPlayer } from './play';
import type { Id, Sec } from './values';

/** Events on "private-user.<id>". */
export interface UserChannelEvents {
  NewsEventCreated: {
    newsEventId: Id;
    type: number;
    sender?: Pick<Player, 'playerUsername' | 'avatar'>;
    gift?: NonNullable<NewsEvent['gift']>;
    damage?: Reward;
    levelData?: LevelData; // skill lost
    shieldsData?: ShieldsData; // shield lost
    skillProtectionEndsIn?: Sec;
  };
  UserEventCreated: { userEvent: UserEvent };
  UserAlertCreated: { type: number };
  UserNoticeCreated: { userNotice: UserNotice; energyData?: EnergyData; hardCurrency: number | null };
  WebshopEventCreated: undefined;
  MvpRankingsQualifiedEventCreated: undefined;
}

/** Events on "private-team.<id>". */
export interface TeamChannelEvents {
  TeamChatMessagePosted: { message: ChatMessage };
  TeamChatMessagePinToggled: { message: ChatMessage | null };
  UserDetailsChanged: { user?: Player };
}

/** Events on "presence-training.<id>". */
export interface TrainingChannelEvents {
  TrainingPossessionIncreased: { userId: Id; possession: number };
  TrainingRoundEnded: undefined;
  TrainingPlayerJoined: { trainingPlayer: TrainingPlayer };
}

/** Events on "presence-match.<id>". */
export interface MatchChannelEvents {
  MatchPlayPossessionIncreased: { playId: Id; teamId: Id; possession: number; user: Player; fromGift: boolean };
  MatchPlayFinished: PlayStory;
  MatchEmojiToggled: { playId: Id; userId: Id; emoji: number };
}

/** Whispers between the devices of one player on "private-user.<id>"; they carry no data. */
export type SessionWhisper = 'new-session' | 'current-session' | 'old-session';

export interface PresenceEvent {
  type: 'online' | 'offline';
  id: Id | string;
}
