import type { Player } from '../../protocol';

/** The text is kept as it is sent: a mention stands in it as "@[Ana](7)" and is shown as "@Ana". */
const MENTION = /(@\[[^\]]+\]\(\d+\))/;
const NAME = /^@\[([^\]]+)\]\(\d+\)$/;

export interface Piece {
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

/** The text as the player sees it. */
export const plainText = (text: string) =>
  piecesOf(text)
    .map(({ shown }) => shown)
    .join('');

/** What is kept of a stretch of the shown text; a mention that is cut is no longer one. */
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

const replaceShown = (text: string, from: number, to: number, by: string) => {
  const pieces = piecesOf(text);
  return keptBetween(pieces, 0, from) + by + keptBetween(pieces, to, Infinity);
};

const commonStart = (one: string, other: string) => {
  let length = 0;
  while (length < one.length && length < other.length && one[length] === other[length]) length++;
  return length;
};
const reversed = (text: string) => text.split('').reverse().join('');

/**
 * The text after the player has changed what he sees. Of "@Ana @Joe" to "@Joe" nobody can tell which "@" has gone: of all
 * places where the change may lie, the one that leaves most mentions whole is taken.
 */
export const applyEdit = (text: string, edited: string) => {
  const before = plainText(text);
  const start = commonStart(before, edited);
  const end = commonStart(reversed(before), reversed(edited));
  const same = Math.min(start + end, before.length, edited.length);
  const changeAt = (from: number) => {
    const behind = same - from;
    return replaceShown(text, from, before.length - behind, edited.slice(from, edited.length - behind));
  };
  let best = changeAt(start);
  for (let from = same - end; from < start; from++) {
    const other = changeAt(from);
    if (other.length > best.length) best = other;
  }
  return best;
};

/** What has been typed of a mention up to the caret: "jo" after "Hi @jo"; names may hold a blank. */
export const keywordAt = (text: string, caret: number) => {
  const kept = keptBetween(piecesOf(text), 0, caret);
  const written = kept.split(MENTION).at(-1) ?? '';
  return /(?:^|\s)@([^@\s]*(?: [^@\s]*)?)$/.exec(written)?.[1];
};

/** Puts a mention in the place of the "@" and the keyword before the caret; tells where the caret belongs then. */
export const insertMention = (text: string, caret: number, { id, playerUsername }: Player) => {
  const from = caret - (keywordAt(text, caret)?.length ?? 0) - 1;
  return {
    text: replaceShown(text, from, caret, `@[${playerUsername}](${id}) `),
    caret: from + playerUsername.length + 2,
  };
};

export const startsWith = (name: string, keyword: string) =>
  name.toLocaleLowerCase().startsWith(keyword.toLocaleLowerCase());
