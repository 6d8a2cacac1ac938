/** The play or the training has ended before the server heard of what the player did. */
export const isRaceOver = ({ type }: { type?: string }) => type === 'play-finished' || type === 'training-finished';
