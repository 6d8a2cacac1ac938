import { useState } from 'react';
import { CUPS_ROUND_TITLES } from '../../core';
import { PLAYOFFS_TYPE, type Round, SUPERCUP_TYPE, type TeamMap, WORLD_NATIONS_CUP_TYPE } from '../../protocol';
import { RoundMatches } from './RoundMatches';
import { RoundStrip } from './RoundStrip';

const LAST_ROUND = 4;
const ROUNDS = [1, 2, 3, LAST_ROUND];

/** These titles have translations of their own. */
const NATIONS_TITLES: typeof CUPS_ROUND_TITLES = { ...CUPS_ROUND_TITLES, 2: 'Quarterfinals', 3: 'Semifinals' };

const stripOf = (competitionType: number, rounds: readonly Round[]) => {
  // The supercup only has a final, which takes the first place.
  if (competitionType === SUPERCUP_TYPE) return ROUNDS.map((_, index) => rounds[index === 0 ? 0 : -1]);
  if (competitionType === PLAYOFFS_TYPE) return rounds;
  return ROUNDS.map((number) => rounds.find((round) => round.number === number));
};

interface KnockoutsProps {
  competitionType: number;
  rounds: readonly Round[];
  teams: TeamMap;
  /** The round that the player has selected; by default the newest is shown. */
  chosen?: number;
  onChoose: (number: number) => void;
}

/** The knockout rounds, up to the final. */
export function Knockouts({ competitionType, rounds, teams, chosen, onChoose }: KnockoutsProps) {
  // A round that is drawn meanwhile does not take him away from the one he is reading.
  const [newest] = useState(rounds.at(-1)?.number);
  const isSupercup = competitionType === SUPERCUP_TYPE;
  const round = isSupercup ? rounds[0] : rounds.find(({ number }) => number === (chosen ?? newest));
  const titles = competitionType === WORLD_NATIONS_CUP_TYPE ? NATIONS_TITLES : CUPS_ROUND_TITLES;
  return (
    <>
      <RoundStrip
        rounds={stripOf(competitionType, rounds)}
        titleOf={({ number }) => (isSupercup ? 'Final' : (titles[number] ?? ''))}
        selected={round?.number}
        onSelect={onChoose}
      />
      {round && (
        <RoundMatches
          key={round.number}
          competitionType={competitionType}
          round={round}
          teams={teams}
          isLast={isSupercup || round.number === LAST_ROUND}
        />
      )}
    </>
  );
}
