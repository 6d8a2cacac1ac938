import { createStyles, pictureRatio } from '../../core';
import { Picture } from '../../ui';

/** The team receives a new player, from the foot of the screen. */
export function Teammates() {
  return <Picture name="team_welcomes" style={useStyles().team} />;
}

const useStyles = createStyles(({ viewportWidth, viewportHeight }) => ({
  // On a wide screen only their heads and shoulders show, below the texts.
  team: {
    position: 'absolute',
    bottom: Math.min(0, 0.2 * viewportHeight - viewportWidth / pictureRatio('team_welcomes')),
    left: 0,
    right: 0,
  },
}));
