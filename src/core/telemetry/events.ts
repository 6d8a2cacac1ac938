export const AppAnalyticsEvents = {
  SIGN_UP: 'sign_up',
  SIGN_UP_FACEBOOK: 'sign_up_facebook',
  SIGN_UP_GOOGLE: 'sign_up_google',
  SIGN_UP_APPLE: 'sign_up_apple',
  SIGN_UP_BUTTON_PRESSED: 'sign_up_button_pressed',
  SIGN_UP_BUTTON_PRESSED_FACEBOOK: 'sign_up_button_pressed_facebook',
  SIGN_UP_BUTTON_PRESSED_GOOGLE: 'sign_up_button_pressed_google',
  SIGN_UP_BUTTON_PRESSED_APPLE: 'sign_up_button_pressed_apple',
  ACADEMY_1_FINISHED: 'academy_1_finished',
  ACADEMY_2_FINISHED: 'academy_2_finished',
  ACADEMY_3_FINISHED: 'academy_3_finished',
  FTUE_FINISHED: 'ftue_finished',
  JOINED_TEAM: 'joined_team',
  LEFT_TEAM: 'left_team',
  FIRST_OPEN: 'first_open',
  SESSION_START: 'session_start',
  PLAYER_LEVEL: 'player_level',
  PLAYER_LEVEL_10: 'player_level_10',
  PLAYER_LEVEL_25: 'player_level_25',
  PLAYER_LEVEL_50: 'player_level_50',
  PLAYER_LEVEL_75: 'player_level_75',
  PLAYER_LEVEL_100: 'player_level_100',
  PLAYER_LEVEL_150: 'player_level_150',
  PLAYER_LEVEL_200: 'player_level_200',
} as const;

export const AppAnalyticsEventsParams = { PLATFORM: 'platform', LEVEL: 'level', TEAM_ID: 'team_id' } as const;

/** Levels that are also logged under a name of their own. */
export const SPECIFIC_EVENT_PLAYER_LEVELS: readonly number[] = [10, 25, 50, 75, 100, 150, 200];
