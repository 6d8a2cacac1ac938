/** The numbers by which the server tells kinds apart. */

type ValueOf<Kinds> = Kinds[keyof Kinds];

export const LEAGUE_TYPE = 1;
export const CUP_TYPE = 2;
export const PLAYOFFS_TYPE = 3;
export const SUPERCUP_TYPE = 4;
export const WORLD_NATIONS_CUP_TYPE = 5;
export const MVP_COMPETITION_TYPE = 10;

export const TRAINING_TYPES = { REGULAR: 1, QUALIFIER: 2, EVENT: 3 } as const;
export type TrainingType = ValueOf<typeof TRAINING_TYPES>;

/** The faces of the cards. */
export const CARD_TYPES = {
  SKILL: 1,
  SKILL_BAG: 2,
  ENERGY: 3,
  SHOOT: 4,
  SHIELD: 5,
  GIFT: 6,
  POSSESSION: 7,
  CLOVER: 8,
} as const;

/** What a flip brings. Those with clovers bring the same as without. */
export const OUTCOME_TYPES = {
  OUTCOME_3X_SKILL: 1,
  OUTCOME_3X_BAG_OF_SKILL: 2,
  OUTCOME_ENERGY: 3,
  OUTCOME_SHOOT: 4,
  OUTCOME_SHIELD: 5,
  OUTCOME_2X_SKILL: 6,
  OUTCOME_2X_BAG_OF_SKILL: 7,
  OUTCOME_SKILL: 8,
  OUTCOME_BAG_OF_SKILL: 9,
  OUTCOME_HELP_A_PLAYER: 10,
  OUTCOME_POSSESSION: 11,
  OUTCOME_CLOVER_2X_SHOOT: 12,
  OUTCOME_CLOVER_2X_DEFENCE: 13,
  OUTCOME_CLOVER_2X_ENERGY: 14,
  OUTCOME_CLOVER_2X_HELP: 15,
  OUTCOME_CLOVER_2X_POSSESSION: 16,
  OUTCOME_CLOVER_2X_SKILL: 17,
  OUTCOME_CLOVER_2X_BAG_OF_SKILL: 18,
  OUTCOME_2X_CLOVER_SKILL: 19,
  OUTCOME_2X_CLOVER_BAG_SKILL: 20,
  OUTCOME_2X_CLOVER_POSSESSION: 21,
  OUTCOME_2X_CLOVER_HELP: 22,
  OUTCOME_2X_CLOVER_ENERGY: 23,
  OUTCOME_2X_CLOVER_DEFENCE: 24,
  OUTCOME_2X_CLOVER_SHOOT: 25,
  OUTCOME_3X_CLOVER: 26,
} as const;

export const MissionTypes = {
  LIVE_MATCHES: 1,
  ENERGY_SENT: 2,
  SHIELDS_REMOVED: 3,
  POINTS_SCORED: 4,
  LEVELS: 5,
  CUP_WINS: 6,
  TRAINING_PLACE: 7,
  TROPHIES: 8,
} as const;

/** What has happened to the player himself. */
export const UserEventTypes = {
  COMPETITION_ENDED: 2,
  KICKED_OUT: 3,
  BECAME_CAPTAIN: 4,
  CALLED_UP: 6,
  MISSIONS_COMPLETED: 7,
  RAFFLE_WON: 8,
  APPLICATION_APPROVED: 9,
  MEMBER_REQUEST: 10,
  TEAM_MERGED: 11,
} as const;

/** Of an alert without a modal. */
export const UserAlertTypes = { MISSIONS: 9 } as const;

export const NoticeTypes = { BALANCE_CHANGED: 1, PASS_ON: 2, PASS_OFF: 3, WEBSHOP_PURCHASE: 5 } as const;

/** What another player has done. */
export const NewsTypes = {
  GIFT: 1,
  SCORED: 2,
  TRIED_TO_SCORE: 3,
  LEVEL_10: 4,
  FACEBOOK: 5,
  LOSS: 6,
  MVP_PASS: 7,
  BONUS_GIFT: 9,
} as const;

/** Of the messages in a team's chat. */
export const MessageTypes = {
  WRITTEN: 1,
  JOINED: 2,
  LEFT: 3,
  /** Not shown in the list. */
  UNSEEN: 4,
  NEW_CAPTAIN: 5,
  KICKED_OUT: 6,
  KICKED_OUT_INACTIVE: 7,
  IMPORTANT: 8,
  ACADEMY_FINISHED: 10,
  NATIONALITY_CHANGED: 11,
  DETAILS_CHANGED: 12,
  KIT_CHANGED: 13,
  TRANSFERRED: 20,
  MERGED: 21,
} as const;

export const OfferType = {
  ENERGY_FOR_GOLD: 1,
  /** Called a bundle pack from a certain level on. */
  STARTER_PACK: 3,
  EXTRA_GOLD: 4,
  WEBSHOP_GOLD: 5,
  HUGE: 6,
  CONVERSION_PACK: 7,
  HUGE_AGAIN: 9,
} as const;
export type AnyOfferType = ValueOf<typeof OfferType>;

export const SOCIAL_PLATFORM_TYPE = { FACEBOOK: 1, GOOGLE: 2, APPLE: 3, GUEST: 4 } as const;
export type SocialPlatform = ValueOf<typeof SOCIAL_PLATFORM_TYPE>;
