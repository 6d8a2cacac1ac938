/** Some are logged a second time with what they are about: "sign_up_google", "player_level_10". */
export const AppAnalyticsEvents = {
  SIGN_UP: 'sign_up',
  SIGN_UP_BUTTON_PRESSED: 'sign_up_button_pressed',
  FTUE_FINISHED: 'ftue_finished',
  JOINED_TEAM: 'joined_team',
  LEFT_TEAM: 'left_team',
  FIRST_OPEN: 'first_open',
  SESSION_START: 'session_start',
  PLAYER_LEVEL: 'player_level',
} as const;

/** What an event is about. */
export const AppAnalyticsEventsParams = { PLATFORM: 'platform', LEVEL: 'level', TEAM_ID: 'team_id' } as const;

/** Levels that are also logged under a name of their own. */
export const SPECIFIC_EVENT_PLAYER_LEVELS: readonly number[] = [10, 25, 50, 75, 100, 150, 200];
