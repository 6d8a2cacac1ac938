/** The reasons for kicking a member, in the server's numbering. */
export const KICK_REASON_OPTIONS = [
  { type: 1, text: 'Inactivity' },
  { type: 2, text: "Not applying team's strategy" },
  { type: 3, text: 'Lack of fair-play' },
] as const;
