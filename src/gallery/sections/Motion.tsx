/*
 * Plays parts of a Lottie document that is put together in code. The card turns over within frames
 * 0 to 20 and back within 20 to 40; the buttons play one stretch each through the player's ref,
 * and the text counts the ends it reports.
 */
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { createStyles } from '../../core';
import { Button, easeInOut, imageLayer, keys, Lottie, lottieDocument, type LottieHandle } from '../../ui';
import { Shelf } from '../Shelf';

/**
 * Only the width changes, between 100 and 0. For 5 to 15 the side turning away narrows from 5 to
 * 10, and the side coming up widens from 10 to 15.
 */
const turn = (from: number, to: number, isFront: boolean) => {
  const half = (from + to) / 2;
  const flat = [0, 100, 100];
  const open = [100, 100, 100];
  return isFront ? keys([half, flat, easeInOut], [to, open]) : keys([from, open, easeInOut], [half, flat]);
};

/**
 * Each from and to must match the middle of its turn, 10 and 30, where the card has no width and
 * the change of picture cannot be seen.
 */
const card = lottieDocument({
  name: 'Card',
  size: [400, 500],
  frames: [0, 41],
  layers: [
    imageLayer('card_skill', [310, 414], { position: [200, 250, 0], scale: turn(5, 15, true), from: 10, to: 30 }),
    imageLayer(null, [310, 414]),
    imageLayer('card_back', [310, 414], { position: [200, 250, 0], scale: turn(5, 15, false), to: 10 }),
    imageLayer('card_back', [310, 414], { position: [200, 250, 0], scale: turn(25, 35, true), from: 30 }),
  ],
});

/** A card that is turned over and back, as two stretches of one document. */
export function Motion() {
  const styles = useStyles();
  const player = useRef<LottieHandle>(null);
  const [ends, setEnds] = useState(0);
  return (
    <Shelf name="Stretches of an animation">
      <Lottie ref={player} document={card} style={styles.card} onEnd={() => setEnds((count) => count + 1)} />
      <Button onPress={() => player.current?.play(0, 20)}>OPEN</Button>
      <Button onPress={() => player.current?.play(20, 40)}>CLOSE</Button>
      <Text style={styles.text}>{`Ended ${ends} times`}</Text>
    </Shelf>
  );
}

/**
 * 0.8 is the document's own 400 / 500.
 */
const useStyles = createStyles(({ vspt, text }) => ({
  card: { height: vspt(70), aspectRatio: 0.8 },
  text: text.p7small,
}));
