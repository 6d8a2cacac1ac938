import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LottieDocument } from './document';

export interface LottieHandle {
  /** Plays the frames from `first` to `last`, both included; by default the whole document. */
  play: (first?: number, last?: number) => void;
}

export interface LottieProps {
  document: LottieDocument;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** An explanation: it also plays for players who prefer reduced motion. */
  explains?: boolean;
  /** "contain" shows the whole document, "cover" fills the box. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Called at the last frame; also when the document cannot be shown, so that nobody waits forever. */
  onEnd?: () => void;
  ref?: Ref<LottieHandle>;
}
