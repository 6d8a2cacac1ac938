import { useEffect, useSyncExternalStore } from 'react';
import type { ViewProps } from 'react-native';
import { Coverable } from './Coverable';

/** How far in front each part of the game lies. */
const DEPTHS = { screen: 0, header: 0, menu: 0, hint: 1, modal: 2, message: 3, notice: 4 } as const;

type Part = keyof typeof DEPTHS;

interface LayerProps extends ViewProps {
  part: Part;
  /** What stays in reach although it lies behind. */
  spares?: readonly (Part | false)[];
  /** Out of the way, although it is still there. */
  isAway?: boolean;
}

interface OpenLayer {
  part: Part;
  /** Their names, one after the other. */
  spared: string;
}

let layers: readonly OpenLayer[] = [];
const listeners = new Set<() => void>();

const change = (changed: readonly OpenLayer[]) => {
  layers = changed;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const isBehind = (part: Part) =>
  layers.some((other) => DEPTHS[other.part] > DEPTHS[part] && !other.spared.includes(part));

/** A part of the game; while it is shown, what lies behind it is out of reach. */
export function Layer({ part, spares = [], isAway = false, ...props }: LayerProps) {
  const read = () => isBehind(part);
  const isCovered = useSyncExternalStore(subscribe, read, read);
  const spared = spares.filter(Boolean).join(' ');
  useEffect(() => {
    const layer = { part, spared };
    change([...layers, layer]);
    return () => change(layers.filter((other) => other !== layer));
  }, [part, spared]);
  return <Coverable isCovered={isCovered || isAway} takesFocus={DEPTHS[part] > 0} {...props} />;
}
