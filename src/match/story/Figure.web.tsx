import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useScale } from '../../core';
import { pictureUri } from '../../ui';
import { type FigureProps, FRAME, useFigureStyles } from './figureStyles';
import { SIZE, STAGE_HEIGHT } from './stage';

/** Played by the browser itself, like the ball: both stay in step even while JavaScript is busy. */
export function Figure({ poses: name, children, ref }: FigureProps) {
  const styles = useFigureStyles();
  const { width, height } = styles.window;
  const point = useScale().vspt(STAGE_HEIGHT) / SIZE[1];
  const body = useRef<View>(null);
  const sheet = useRef<HTMLDivElement>(null);

  useImperativeHandle(ref, () => ({
    play({ poses, lifts }) {
      const timing = { duration: (poses.length - 1) * FRAME, fill: 'forwards' } as const;
      const element: unknown = body.current;
      if (!(element instanceof HTMLElement)) return;
      element.animate(
        lifts.map((lift) => ({ transform: `translateY(${-point * lift}px)` })),
        timing,
      );
      sheet.current?.animate(
        poses.map(([column, row]) => ({
          transform: `translate(${-column * width}px, ${-row * height}px)`,
          // The pose changes halfway between two frames, while the ball moves evenly.
          easing: 'steps(2, jump-none)',
        })),
        timing,
      );
    },
  }));

  return (
    <View ref={body} aria-hidden style={styles.window}>
      <div ref={sheet} style={{ ...styles.poses, flexShrink: 0, willChange: 'transform' }}>
        <img
          src={pictureUri(name)}
          alt=""
          decoding="sync"
          style={{ ...styles.poses, position: 'absolute', left: 0, top: 0 }}
        />
        {children}
      </div>
    </View>
  );
}
