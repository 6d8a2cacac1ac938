interface LadderEntry {
  user: { id: number };
  possession: number;
  position: number;
}

/** Most possession first; ties keep their order. */
export const inLadderOrder = <Entry extends LadderEntry>(entries: readonly Entry[]): Entry[] =>
  [...entries]
    .sort((one, other) => other.possession - one.possession || one.position - other.position)
    .map((entry, index) => (entry.position === index + 1 ? entry : { ...entry, position: index + 1 }));

/** The ladder after a player has won possession, or lost it if negative. */
export const addLadderPossession = <Entry extends LadderEntry>(
  entries: readonly Entry[],
  userId: number,
  possession: number,
): Entry[] =>
  inLadderOrder(
    entries.map((entry) =>
      entry.user.id === userId ? { ...entry, possession: entry.possession + possession } : entry,
    ),
  );
