import { createStyles, useAppSelector, useScale } from '../../core';
import { Passing, Tooltip, Translation } from '../../ui';
import type { JoinObstacle } from './joinRule';

const REASONS: Record<JoinObstacle, string> = {
  full: "This team is full and can't accept new members",
  leftThisSeason: 'You cannot return to a team you left this season',
  transferWindow: 'You cannot join this team outside of the transfer window!',
  level: 'Level #icon# #level# Required',
};

interface JoinButtonTooltipProps {
  obstacle: JoinObstacle;
  onAnimationEnd: () => void;
}

/** Explains below the pressed button why the player cannot join. */
export function JoinButtonTooltip({ obstacle, onAnimationEnd }: JoinButtonTooltipProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const level = useAppSelector(({ teamProfile }) => teamProfile.team.minRequiredLevel) ?? 0;
  return (
    <Passing fadesIn style={styles.place} onAnimationEnd={onAnimationEnd}>
      <Tooltip arrow="top" arrowStyles={styles.arrow}>
        <Translation
          textStyles={styles.text}
          numberOfLines={2}
          adjustsFontSizeToFit
          values={{ level }}
          icons={[{ type: 'LEVEL', propStyles: { height: vspt(7) } }]}
        >
          {REASONS[obstacle]}
        </Translation>
      </Tooltip>
    </Passing>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale, MODAL_HEADER_BAR_HEIGHT }) => ({
  place: {
    position: 'absolute',
    top: MODAL_HEADER_BAR_HEIGHT + vspt(36) * aspectRatioScale,
    right: hspt(27),
    width: hspt(260),
  },
  arrow: { right: hspt(12) },
  text: { ...text.p8, color: 'black', textAlign: 'center' },
}));
