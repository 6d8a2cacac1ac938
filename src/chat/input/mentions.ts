import type { Player } from '../../protocol';

/** The stored text has the format that the server expects: a mention is "@[Ana](7)" there, and "@Ana" on screen. */
const MENTION = /(@\[[^\]]+\]\(\d+\))/;
const NAME = /^@\[([^\]]+)\]\(\d+\)$/;

interface Piece {
  shown: string;
  kept: string;
  isMention: boolean;
}

export const piecesOf = (text: string): Piece[] =>
  text
    .split(MENTION)
    .filter(Boolean)
    .map((kept) => {
      const name = NAME.exec(kept)?.[1];
      return { kept, shown: name === undefined ? kept : `@${name}`, isMention: name !== undefined };
    });

const shownOf = (pieces: readonly Piece[]) => pieces.map(({ shown }) => shown).join('');

/** The text as it is shown. */
export const plainText = (text: string) => shownOf(piecesOf(text));

/** The stored text for a range of the shown text. A mention that is cut becomes plain text. */
const keptBetween = (pieces: readonly Piece[], from: number, to: number) => {
  let at = 0;
  return pieces
    .map(({ shown, kept }) => {
      const [start, end] = [Math.max(0, from - at), Math.min(shown.length, to - at)];
      at += shown.length;
      if (start >= end) return '';
      return end - start === shown.length ? kept : shown.slice(start, end);
    })
    .join('');
};

const replaceShown = (pieces: readonly Piece[], from: number, to: number, by: string) =>
  keptBetween(pieces, 0, from) + by + keptBetween(pieces, to, Infinity);

/** The number of equal characters at the start or the end of both texts; `indexOf` gives the index of each. */
const countSame = (one: string, other: string, indexOf: (count: number) => number) => {
  const most = Math.min(one.length, other.length);
  let count = 0;
  while (count < most && one.at(indexOf(count)) === other.at(indexOf(count))) count++;
  return count;
};

/**
 * Applies an edit of the shown text to the stored text. An edit can be ambiguous: from "@Ana @Joe" to "@Joe" either "@" may be
 * the deleted one. Of all possible positions, the one that keeps most mentions is taken.
 */
export const applyEdit = (text: string, edited: string) => {
  const pieces = piecesOf(text);
  if (!pieces.some(({ isMention }) => isMention)) return edited;
  const before = shownOf(pieces);
  const start = countSame(before, edited, (count) => count);
  const end = countSame(before, edited, (count) => -1 - count);
  const same = Math.min(start + end, before.length, edited.length);
  const changeAt = (from: number) => {
    const behind = same - from;
    return replaceShown(pieces, from, before.length - behind, edited.slice(from, edited.length - behind));
  };
  let best = changeAt(start);
  for (let from = same - end; from < start; from++) {
    const other = changeAt(from);
    if (other.length > best.length) best = other;
  }
  return best;
};

/** The keyword of a mention being typed at the caret: "jo" after "Hi @jo". Names may contain spaces. */
export const keywordAt = (text: string, caret: number) => {
  const kept = keptBetween(piecesOf(text), 0, caret);
  const written = kept.split(MENTION).at(-1) ?? '';
  return /(?:^|\s)@([^@\n]*)$/.exec(written)?.[1];
};

/** Replaces the "@" and the keyword before the caret by a mention. Returns the new caret position, too. */
export const insertMention = (text: string, caret: number, { id, playerUsername }: Player) => {
  const from = caret - (keywordAt(text, caret)?.length ?? 0) - 1;
  return {
    text: replaceShown(piecesOf(text), from, caret, `@[${playerUsername}](${id}) `),
    caret: from + playerUsername.length + 2,
  };
};

export const startsWith = (name: string, keyword: string) =>
  name.toLocaleLowerCase().startsWith(keyword.toLocaleLowerCase());
