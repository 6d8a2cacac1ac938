/** The places of a training, ten on each court. */
export const PLACES = 50;
const COURT_PLACES = 10;
export const TOP_COURT = 5;

/** Court 5 is the top one, with the best ten players. */
export const getCourtNumber = (position: number) => TOP_COURT + 1 - Math.ceil(position / COURT_PLACES);

/** The place on its court, from 1. */
export const getCourtPosition = (position: number) => position % COURT_PLACES || COURT_PLACES;

/** The best place of a court, on the whole ladder. */
export const firstPositionOf = (courtNumber: number) => (TOP_COURT - courtNumber) * COURT_PLACES + 1;
