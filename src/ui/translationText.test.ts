import { readText, type Values } from './translationText';

const read = (text: string, values?: Values) => {
  const missing: string[] = [];
  const pieces = readText(text, values, (name) => missing.push(name)).map((piece) =>
    'token' in piece
      ? `${piece.token} ${piece.index}`
      : piece.kind === 'plain'
        ? piece.text
        : { [piece.kind]: piece.text },
  );
  return { pieces, missing };
};

test.each([
  ['a value goes in character for character', 'HELLO #team#!', { team: "Ca$$h $& Co $'" }, ["HELLO Ca$$h $& Co $'!"]],
  [
    'a value is never read for tokens, marks or placeholders',
    '#name# #b#',
    { name: '<b>#icon##b#</b>', b: 1 },
    ['<b>#icon##b#</b> 1'],
  ],
  ['a value in a bold run stays as typed', 'In <b>#team#</b>', { team: '</b><i>x' }, ['In ', { bold: '</b><i>x' }]],
  ['a placeholder is filled at each place', '#n#/#n#', { n: 0 }, ['0/0']],
  ['tokens count for themselves', '#icon#a#flag#b#icon#', {}, ['', 'icon 0', 'a', 'flag 0', 'b', 'icon 1', '']],
  ['runs end at the next mark', '<b>A <i>B</i></b> c', {}, [{ bold: 'A ' }, { italic: 'B' }, '</b>', ' c']],
  ['marks in capitals are shown', '<B>A</B>', {}, ['<B>A</B>']],
])('%s', (_, text, values, pieces) => {
  expect(read(text, values)).toEqual({ pieces, missing: [] });
});

test('a placeholder without a value stays visible and is reported each time', () => {
  expect(read('#x# and #x#, #toString#')).toEqual({
    pieces: ['#x# and #x#, #toString#'],
    missing: ['x', 'x', 'toString'],
  });
});
