import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LottieDocument } from './document';

export interface LottieHandle {
  /** Plays from the first to the last given frame, both shown; the whole document without them. */
  play: (first?: number, last?: number) => void;
}

export interface LottieProps {
  document: LottieDocument;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Shows the player what to do, and so plays on also for whoever wants less motion. */
  explains?: boolean;
  /** "contain" shows the whole document, "cover" fills the box. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** A play has reached its last frame; also when the document cannot be shown, so that nothing waits for ever. */
  onEnd?: () => void;
  ref?: Ref<LottieHandle>;
}
