import { CUP_TYPE, LEAGUE_TYPE, PLAYOFFS_TYPE, SUPERCUP_TYPE, WORLD_NATIONS_CUP_TYPE } from '../../protocol';

const ENERGY_BY_RANK = 'A higher rank equals a larger Energy reward at the end of the competition.';

const cup = (players: number) => [
  `Teams with at least ${players} players are automatically qualified for the Cup.`,
  'The competition starts with 16 teams and matches are played in a single knock-out system.',
  ENERGY_BY_RANK,
  'Winners of the Cup trophy are rewarded with 10 Gold. 2nd and 3rd ranked Teams also receive 5 Gold and 3 Gold, respectively.',
];

const RULES: Partial<Record<number, readonly string[]>> = {
  [LEAGUE_TYPE]: [
    'Teams play each other twice, Home and Away, for a total of 22 match days.',
    'While playing at Home, your team has a +10% Possession bonus.',
    'Ranking criteria: number of wins, win %, average points scored per game.',
    ENERGY_BY_RANK,
    'Winners of the League trophy are rewarded with 10 Gold. 2nd and 3rd ranked Teams also receive 5 Gold and 3 Gold, respectively.',
    'The first 8 teams in the League qualify for the Playoffs.',
  ],
  [PLAYOFFS_TYPE]: [
    'The first 8 teams in the League qualify for the Playoffs.',
    'The competition starts with the Group Stage of 4 teams, in a League system, playing once against each other. Matches can end in a draw in the Group Stage.',
    'First 2 Teams advance in the Knock-out phase. If at the end of the regular time the result is a draw, there will be 3 extra plays created to determine the winner of the match.',
    'There will also be a 3rd Place Play-off match between the teams eliminated in the Semi-finals.',
    'A higher rank will grant the Team a higher Energy reward at the end of the competition.',
    'Winners of the Playoffs trophy are rewarded with 10 Gold. 2nd and 3rd ranked Teams also receive 5 Gold and 3 Gold, respectively.',
  ],
  [SUPERCUP_TYPE]: [
    'To qualify for the Supercup, your team needs to have won at least 1 Trophy in the previous Season.',
    'Winners of the Supercup trophy are rewarded with 10 Gold.',
  ],
  [WORLD_NATIONS_CUP_TYPE]: [
    'The primary goal of the World Nations Cup is to unite the MVPs from each nation.',
    'This esteemed event offers players who have demonstrated exceptional dedication throughout the prior season the opportunity to join forces and proudly represent their homeland.',
    'Embrace the knock-out rounds, where triumph is reserved for the best.',
    'Participation in the World Nations Cup does not contribute to the Team Rankings.',
    "Engage in the spirit of competition, showcasing your nation's worthiness to secure the ultimate trophy victory!",
  ],
};

/** On the first server smaller teams can take part in the cup. */
export const rulesOf = (type: number, server: number): readonly string[] =>
  type === CUP_TYPE ? cup(server === 1 ? 5 : 12) : (RULES[type] ?? []);

const MISSED: Partial<Record<number, string>> = {
  [PLAYOFFS_TYPE]: 'Help your team finish in the top 8 positions in the League this season to participate next season.',
  [WORLD_NATIONS_CUP_TYPE]:
    'Keep honing your skills and leave a lasting impression for future opportunities. Train hard to catch the eye of scouts for the upcoming seasons.',
};

/** How to qualify next time. */
export const wayIn = (type: number, server: number) => MISSED[type] ?? rulesOf(type, server)[0];
