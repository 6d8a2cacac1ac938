/** The play or the training ended before the request arrived. */
export const isRaceOver = ({ type }: { type?: string }) => type === 'play-finished' || type === 'training-finished';
