import {
  CUP_TYPE,
  LEAGUE_TYPE,
  MVP_COMPETITION_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
} from '../protocol';
import type { PictureName, PrizeStageName } from './pictures';

/** Competitions of clubs and nations, as opposed to those of single players. */
export const ACTIVE_COMPETITION_TYPES: readonly number[] = [
  LEAGUE_TYPE,
  CUP_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
];

export interface Competition {
  name: string;
  /** Red, green and blue. */
  colour: readonly [number, number, number];
  /** For the first three places. */
  trophies: readonly [PictureName, PictureName, PictureName];
  /** The trophy while it is still to be won. */
  awaited: PictureName;
  /** Behind a trophy that was won. */
  splash: PictureName;
  /** What is seen when it is won. */
  won: {
    trophy: PictureName;
    /** The bowl on this night, behind words. */
    ground: PictureName;
    /** Where it is celebrated, above the dialog, and those who lift the trophy there. */
    stage: PrizeStageName;
    team?: PictureName;
  };
  /** Across the top of its modal. */
  header: PictureName;
  /** Behind the players on the cards of its matches, in turn. */
  courts?: readonly [PictureName, PictureName];
  /** On the cards of its matches, in turn; the first also where a single match is announced. */
  players?: readonly [PictureName, PictureName, PictureName];
  /** At the ends of a match's header. */
  duel?: { blue: PictureName; red: PictureName };
  /** Its card in the list of the season's competitions. */
  card?: { ground: PictureName; missed?: PictureName; won?: PictureName };
}

const COMPETITIONS: Partial<Record<number, Competition>> = {
  [LEAGUE_TYPE]: {
    name: 'League',
    colour: [212, 40, 40],
    trophies: ['trophy_league', 'trophy_league_2', 'trophy_league_3'],
    awaited: 'awaited_league',
    splash: 'bg_splash_league_trophy',
    won: {
      trophy: 'won_league',
      ground: 'bg_claim_league',
      stage: 'league',
      team: 'winners_league',
    },
    header: 'bg_league_header',
    courts: ['bg_match_card_league', 'bg_match_card_league_2'],
    players: ['bg_player_league', 'bg_player_league_2', 'bg_player_league_3'],
    duel: { blue: 'duel_league_blue', red: 'duel_league_red' },
    card: { ground: 'bg_competition_league' },
  },
  [CUP_TYPE]: {
    name: 'Cup',
    colour: [225, 130, 5],
    trophies: ['trophy_cup', 'trophy_cup_2', 'trophy_cup_3'],
    awaited: 'awaited_cup',
    splash: 'bg_splash_cup_trophy',
    won: {
      trophy: 'won_cup',
      ground: 'bg_claim_cup',
      stage: 'cup',
      team: 'winners_cup',
    },
    header: 'bg_cup_header',
    courts: ['bg_match_card_cup', 'bg_match_card_cup_2'],
    players: ['bg_player_cup', 'bg_player_cup_2', 'bg_player_cup_3'],
    duel: { blue: 'duel_cup_blue', red: 'duel_cup_red' },
    card: {
      ground: 'bg_competition_cup',
      missed: 'bg_competition_cup_disabled',
      won: 'bg_competition_trophy_cup_win',
    },
  },
  [PLAYOFFS_TYPE]: {
    name: 'Playoffs',
    colour: [122, 76, 226],
    trophies: ['trophy_playoffs', 'trophy_playoffs_2', 'trophy_playoffs_3'],
    awaited: 'awaited_playoffs',
    splash: 'bg_splash_playoffs_trophy',
    won: {
      trophy: 'won_playoffs',
      ground: 'bg_claim_playoffs',
      stage: 'playoffs',
      team: 'winners_playoffs',
    },
    header: 'bg_playoffs_header',
    courts: ['bg_match_card_playoffs', 'bg_match_card_playoffs_2'],
    players: ['bg_player_playoffs', 'bg_player_playoffs_2', 'bg_player_playoffs_3'],
    duel: { blue: 'duel_playoffs_blue', red: 'duel_playoffs_red' },
    card: {
      ground: 'bg_competition_playoffs',
      missed: 'bg_competition_playoffs_disabled',
      won: 'bg_competition_trophy_playoffs_win',
    },
  },
  [SUPERCUP_TYPE]: {
    name: 'Supercup',
    colour: [50, 158, 67],
    trophies: ['trophy_supercup', 'trophy_supercup', 'trophy_supercup'],
    awaited: 'awaited_supercup',
    splash: 'bg_splash_supercup_trophy',
    won: {
      trophy: 'won_supercup',
      ground: 'bg_claim_supercup',
      stage: 'supercup',
      team: 'winners_supercup',
    },
    header: 'bg_supercup_header',
    courts: ['bg_match_card_supercup', 'bg_match_card_supercup_2'],
    players: ['bg_player_supercup', 'bg_player_supercup_2', 'bg_player_supercup_3'],
    duel: { blue: 'duel_supercup_blue', red: 'duel_supercup_red' },
    card: {
      ground: 'bg_competition_supercup',
      missed: 'bg_competition_supercup_disabled',
      won: 'bg_competition_trophy_supercup_win',
    },
  },
  [WORLD_NATIONS_CUP_TYPE]: {
    name: 'World Nations Cup',
    colour: [0, 148, 246],
    trophies: ['trophy_world_nations_cup', 'trophy_world_nations_cup_2', 'trophy_world_nations_cup_3'],
    awaited: 'awaited_world_nations_cup',
    splash: 'bg_splash_world_nations_cup_trophy',
    won: {
      trophy: 'won_world_nations_cup',
      ground: 'bg_claim_world_nations_cup',
      stage: 'world_nations_cup',
      team: 'winners_world_nations_cup',
    },
    header: 'bg_world_nations_cup_header',
    courts: ['bg_match_card_world_nations_cup', 'bg_match_card_world_nations_cup_2'],
    players: ['bg_player_world_nations_cup', 'bg_player_world_nations_cup_2', 'bg_player_world_nations_cup_3'],
    duel: { blue: 'duel_world_nations_cup_blue', red: 'duel_world_nations_cup_red' },
    card: {
      ground: 'bg_competition_world_nations_cup',
      missed: 'bg_competition_world_nations_cup_disabled',
      won: 'bg_competition_trophy_world_nations_cup_win',
    },
  },
  [MVP_COMPETITION_TYPE]: {
    name: 'MVP',
    colour: [225, 130, 5],
    trophies: ['trophy_mvp', 'trophy_mvp', 'trophy_mvp'],
    awaited: 'awaited_mvp',
    splash: 'bg_splash_mvp_trophy',
    won: {
      trophy: 'won_mvp',
      ground: 'bg_claim_mvp',
      stage: 'mvp',
    },
    header: 'bg_mvp_header',
  },
};

/** By the server's `type`. */
export const competitionOf = (type: number) => COMPETITIONS[type];

export const trophyPicture = (type: number, place = 1): PictureName =>
  competitionOf(type)?.trophies[place - 1] ?? 'trophy_league';
