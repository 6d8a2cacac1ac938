import type { Account, ActiveBooster, Banner, DailyRewards, FriendsInvites, Offer } from './account';
import type { EnergyData, LevelData, Reward, ShieldsData } from './balances';
import type { CompetitionEntry, CompetitionTraining, RankingTeam, Round, TeamMap } from './competitions';
import type { ChatMessage, NewsEvent, TrophyClaim, UserEvent, UserNotice } from './events';
import type { Bonuses, CloverProgress, LuckyPick, Shot, SpinPlayed, SpinRefused } from './flips';
import type { SocialPlatform } from './kinds';
import type {
  EitherTeam,
  Logo,
  Player,
  RankedPlayer,
  Shirt,
  SquadPlayer,
  SquadUser,
  Team,
  TeamRow,
  TransferRequest,
  Trophy,
  UserAvatar,
} from './people';
import type {
  Academy,
  CourtLevelUp,
  HomeAcademy,
  HomeMatch,
  HomeTraining,
  Match,
  MatchPlay,
  MatchPlaySummary,
  MvpAlerts,
  Training,
  TrainingPlayer,
} from './play';
import type {
  AdventGift,
  DeleteProcess,
  EnergyPack,
  GoldPack,
  LuckyTier,
  MedalGift,
  Mission,
  Mvp,
  PlayerSeason,
} from './seasons';
import type { Country, DateTime, Id, Sec, Translation } from './values';

type None = Record<never, never>;

export interface LoginBody {
  socialPlatform: SocialPlatform;
  deviceUniqueId: string;
  lang: string;
  adCampaign?: string;
  platformToken?: string | null;
  fbAuthenticationToken?: string | null; // Facebook's limited login
  userData?: { fullName: string | object | null; clientEmail: string | null }; // Apple gives a name in parts, and only once
}

export interface Login {
  accessToken: string;
  userTeamId: Id | 0;
  ftueActive: boolean; // starts the guided first steps; true once per player
  user: {
    id: Id;
    first_name: string;
    playerUsername?: string; // none or "" leads to the set-up of the player
    avatar: UserAvatar;
    flag: Country;
    testCohort: number;
    server: number;
    syncedWithFacebook: boolean;
  };
  userEvents: UserEvent[];
  brontelEventData?: { profileId: string | number; socialPlatform: number };
}

export interface BanData {
  type: number; // 4: for good
  reason: number; // 1 spam, 2 hate, 3 exploit, 4 multiple accounts, 5 unjustified refund
  expiresAt: DateTime;
}

export interface UserDetails {
  changeUsernameCost: number; // 0: free
  facebookAvatarUrl?: string;
  userShirt?: Shirt;
  teamShirt?: Shirt;
}

export type UserDetailsBody = { playerUsername?: string; userAvatar?: UserAvatar };

export interface Home {
  matches: HomeMatch[];
  trainings: HomeTraining[];
  displayOrder: { type: 'match' | 'training'; id: Id | 0 }[];
  academies?: HomeAcademy[]; // all three while the academy is not finished
  hasCalendarRewards?: boolean;
  hasMvpPass: boolean;
  mvpAlerts?: MvpAlerts;
}

export interface TrainingAnswer {
  training: Training;
  players: TrainingPlayer[];
  bonuses: Bonuses;
  topPlayersRewards: Record<string, Reward[]>; // keyed by position
  mvpPoints?: { total: number; rewarded: number };
  courtLevelUp?: CourtLevelUp;
  roundReward?: Reward;
  cloverProgress?: CloverProgress;
}

export interface SearchFilters {
  1: number[]; // team levels
  2: { id: number | string; name: string; flag: Country }[];
  3: number[]; // player counts
  4: number[]; // 0 any, 1 open, 2 on request
  5: number[]; // minimum levels
}

export interface Squad {
  team: Team; // of a national team only id, name, flag and teamLevel
  squadPlayers: SquadPlayer[];
  transferRequests: TransferRequest[];
  transferRequestPending: boolean;
  joinTeamEnabled: boolean;
  rejoinBlocked: boolean;
}

export interface PlayerHistory {
  user: SquadUser;
  team?: { name: string; logo: Logo };
  playerRole: number; // 1: captain
  careerPoints: number;
  playerSeasons: PlayerSeason[];
  userEvents?: TrophyClaim[]; // on the own profile only
  deleteProcess?: DeleteProcess;
}

export interface Friend {
  user: SquadUser;
  team?: { id: Id; logo?: Logo };
  lastSeen: Sec;
}

type Balances = { energyData: EnergyData; hardCurrency: number };
type Help = { gift: { amount: number; type: Reward['type'] } };

/** What each GET answers when all went well. ":id" stands for a whole number in the path. */
export interface GetRoutes {
  translations: { translations: Translation[] };
  'user/account': Account;
  'user/account/webshop-event': Balances & {
    hasMvpPass: boolean;
    userOffers: Offer[];
    banners: Banner[];
    userNotices?: UserNotice[];
  };
  'user/details': UserDetails;
  'user/ban-status': { banData?: BanData };
  home: Home;
  news: { events: NewsEvent[] };
  'academy-training/:id': { academy: Academy };
  'training/:id': TrainingAnswer;
  'training/:id/training-reward': { rewards: Reward[]; mvpPointsCollected?: boolean };
  'matches/:id': { match: Match; matchPlays: MatchPlaySummary[] };
  'matches/:id/reward': {
    rewards: { matchBonus?: Reward[]; winBonus?: Reward[]; pointsBonus?: Reward[] };
    mvpPoints: number;
    mvpPointsCollected: boolean;
    mvpShowRewardTooltip: boolean;
  };
  'matches/:id/play/:play': {
    matchPlay: MatchPlay;
    emojis?: { userId: Id; emoji: number }[];
    bonuses?: Bonuses;
    match?: Match;
    cloverProgress?: CloverProgress;
  };
  competitions: { competitions: CompetitionEntry[]; trainings: CompetitionTraining[] };
  'competitions/:id/rankings': { rankings: RankingTeam[] };
  'competitions/national-rankings': { rankings: RankingTeam[] };
  'competitions/global-rankings': { rankings: RankingTeam[] };
  'competitions/:id/matches': {
    teams: TeamMap;
    matchdays?: Round[];
    rounds?: Round[];
    groups?: { currentRound?: number; rankings: RankingTeam[]; rounds: Round[] };
  };
  teams: {
    teams: TeamRow[];
    canTakeOverTeam: boolean;
    transferWindow?: Account['transferWindow']; // the search is open only with an open window
    searchFilters: SearchFilters;
  };
  'teams/search': { teams: TeamRow[] };
  'teams/:id/squad': Squad;
  'teams/:id/history': { teamSeasons: { seasonNumber: number; trophies: Trophy[] }[] };
  'teams/:id/hall-of-fame': { trophies: Trophy[]; legendPlayers: { points: number; user: RankedPlayer }[] };
  'teams/:id/details': { teamNameChanges: { current: number; max: number } };
  'teams/recommended-shirt': { shirt?: Shirt };
  'teams/:id/chat': { messages: ChatMessage[]; pinnedMessage: ChatMessage | null; taggableUsers: Player[] };
  'teams/:id/chat/older/:message': { messages: ChatMessage[] };
  mvp: Mvp;
  'shop/mvp-pass': { mvpPass: Record<string, unknown> };
  'lucky-season/rewards': { grandReward: LuckyTier; rewards: LuckyTier[] };
  missions: { missions: Mission[]; missionsEndsIn: Sec; gifts: MedalGift[]; medalsCount: number };
  'calendar-reward/calendar-gifts/winter': { gifts?: Record<string, AdventGift>; currentDay: number };
  shop: {
    energyPacks: EnergyPack[];
    hardCurrencyPacks: GoldPack[];
    userOffers: Offer[];
    purchaseGifts?: { numberOfGifts: number; expiresIn: Sec };
  };
  'purchase-gifts/friends-and-teammates': { user: Player; team?: { logo: Logo }; giftSent: boolean }[];
  'users/:id/history': PlayerHistory;
  'users/:id/career': { trophies: Trophy[]; topPerformances: { points: number; team: EitherTeam }[] };
  friends: { rankings: Friend[]; friendsInvites: FriendsInvites };
}

/** [body, answer] of each POST. A POST without a body is sent empty. */
export interface PostRoutes {
  'app-first-launch': [{ deviceUniqueId: string }, { logEvent: boolean; socialCohort?: number }];
  login: [LoginBody, Login];
  'user/brontel-event': [NonNullable<Login['brontelEventData']>, None];
  'user/sync-with-social-account': [
    Pick<LoginBody, 'socialPlatform' | 'platformToken' | 'fbAuthenticationToken' | 'userData'>,
    { newsEventId?: Id | 0; profileId: string | number },
  ];
  'user/details': [UserDetailsBody, { hardCurrency?: number }];
  'user/change-language': [{ lang: string }, { translations: Translation[] }];
  'user/register-device-token': [{ deviceToken: string }, None];
  'user/logout': [{ deviceToken: string | null }, None];
  'user/user-event': [{ eventId: Id }, Partial<Balances> & { levelData?: LevelData }];
  'user/read-notice': [{ noticeId: Id }, None];
  'news/:id': [void, { energyData?: EnergyData; hardCurrency?: number; levelData?: LevelData }];
  'academy-training/:id': [{ multiplier: number }, SpinPlayed];
  'academy-training/:id/shoot': [void, Shot];
  'academy-training/:id/help': [{ userId: Id }, Help];
  'academy-training/:id/reward': [void, { levelData: LevelData; academyLevel: Account['academyLevel'] }];
  'training/qualifier': [void, Pick<TrainingAnswer, 'training' | 'players' | 'bonuses' | 'cloverProgress'>];
  'training/:id/spin': [{ multiplier: number }, SpinPlayed];
  'training/:id/shoot': [void, Shot];
  'training/:id/help': [{ userId: Id }, Help];
  'training/:id/lucky-pick': [{ luckyPickChoice: number }, LuckyPick];
  'training/:id/court-reward': [void, None];
  'training/:id/round-reward': [void, { energyData: EnergyData }];
  'training/:id/training-reward': [void, Balances & { levelData: LevelData; mvpAlerts?: MvpAlerts }];
  'matches/:id/gift': [void, { energyData: EnergyData }];
  'matches/:id/reward': [
    void,
    {
      levelData: LevelData;
      energyData: EnergyData;
      mvpAlerts?: MvpAlerts;
      rateAppGift?: { id: Id; rewards: Reward[] };
    },
  ];
  'matches/:id/play/:play/spin': [{ multiplier: number }, SpinPlayed];
  'matches/:id/play/:play/shoot': [void, Shot];
  'matches/:id/play/:play/help': [{ userId: Id }, Help];
  'matches/:id/play/:play/lucky-pick': [{ luckyPickChoice: number }, LuckyPick];
  'matches/:id/play/:play/emoji': [{ emoji: number }, None];
  'teams/:id/join': [void, { banners: Banner[] }];
  'teams/:id/transfers/apply': [void, None];
  'teams/:id/transfers/cancel': [void, None];
  'teams/:id/transfers/approve': [{ userId: Id }, None];
  'teams/:id/transfers/reject': [{ userId: Id }, None];
  'teams/:id/appoint-captain': [{ userId: Id }, None];
  'teams/:id/kick-out': [{ userId: Id; reasonType: number }, None];
  'teams/:id/details': [{ name?: string; minRequiredLevel?: number; status?: Team['status']; logo?: Logo }, None];
  'teams/recommended-shirt': [{ teamShirt: Shirt }, None];
  'teams/take-over/validate': [{ name: string }, None];
  'teams/take-over': [
    { logo: Logo; name: string; status: Team['status']; minRequiredLevel: number },
    { team: Team; hardCurrency: number },
  ];
  'teams/:id/chat': [{ content: string; importantMessage: boolean }, { message: ChatMessage }];
  'teams/:id/chat/toggle-pin': [{ messageId: Id }, None];
  mvp: [
    { tier: number; previousSeason?: boolean },
    {
      hardCurrency?: number;
      energyData?: EnergyData;
      shieldsData?: ShieldsData;
      levelData?: LevelData;
      activeBooster?: ActiveBooster;
    },
  ];
  'mvp/alert': [void, None];
  'lucky-season/collect': [void, { energyData: EnergyData }];
  'missions/collect': [
    { missionId: Id },
    { missions: Mission[]; energyData: EnergyData; gifts: MedalGift[]; medalsCount: number },
  ];
  'missions/collect-gift': [{ id: Id }, Balances & { levelData?: LevelData; gifts: MedalGift[] }];
  'calendar-reward/collect-gift/winter': [
    void,
    Balances & { gifts?: Record<string, AdventGift>; levelData?: LevelData },
  ];
  'shop/collect-calendar-daily-reward': [void, Balances & { dailyRewards: DailyRewards; levelData?: LevelData }];
  'shop/buy-energy': [{ packId: Id }, Balances & { userOffers: Offer[] }];
  'shop/collect-daily-reward': [void, { hardCurrency: number; dailyRewards: DailyRewards; hasDailyStreak: boolean }];
  'shop/collect-free-conversion-pack': [void, Balances & { banners: Banner[] }];
  'purchase-gifts/send': [{ userId: Id }, { gift?: Reward; energyData?: EnergyData; levelData?: LevelData }];
  'user/schedule-delete-account': [void, { deleteProcess: DeleteProcess }];
  'user/cancel-delete-account': [void, { deleteProcess: DeleteProcess }];
  reports: [{ type: number; userId?: Id; teamId?: Id; content?: string }, None];
  'user/sync-facebook-friends': [void, None];
  'user/facebook-sync': [
    { fbAccessToken?: string; fbAuthenticationToken?: string | null }, // the second from Facebook's limited login
    { avatar: { data: string }; profileId: string | number },
  ];
  'user/user-gift': [{ giftId: Id }, { energyData: EnergyData }];
  'user/app-rating': [{ stars: number }, None];
}

/** Refusals that carry more than their text. */
export interface SpecialRefusals {
  'academy-training/:id': SpinRefused;
  'training/:id/spin': SpinRefused;
  'matches/:id/play/:play/spin': SpinRefused;
  'shop/buy-energy': { success: false; error: string; type?: string; userOffers?: Offer[] };
}
