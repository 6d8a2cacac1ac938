import { applyEdit, insertMention, keywordAt, plainText } from './mentions';

const ana = { id: 7, playerUsername: 'Ana B', avatar: { type: 'uri', data: 'avatar_default' } } as const;
const text = 'Hi @[Ana B](7) and @[Joe](8)!';

test.each([
  ['is shown by its name', text, 'Hi @Ana B and @Joe!', text],
  ['stays when something is written beside it', text, 'Hi, @Ana B and @Joe!', 'Hi, @[Ana B](7) and @[Joe](8)!'],
  ['stays when what follows it goes', '@[Ana B](7) B', '@Ana B', '@[Ana B](7)'],
  ['is only text once it is changed', text, 'Hi @Ana and @Joe!', 'Hi @Ana and @[Joe](8)!'],
  ['goes with the text around it', text, 'Hi @Joe!', 'Hi @[Joe](8)!'],
  ['goes with everything', text, '', ''],
])('a mention %s', (_, before, shown, after) => {
  const edited = applyEdit(before, shown);
  expect([edited, plainText(edited)]).toEqual([after, shown]);
});

test.each([
  ['@', 1, ''],
  ['Hi @jo', 6, 'jo'],
  ['Hi @jo there', 6, 'jo'],
  ['Hi @ana b', 9, 'ana b'],
  ['Hi @ana b c', 11, 'ana b c'],
  ['Hi @ana\nb', 9, undefined],
  ['mail@jo', 7, undefined],
  ['@[Ana B](7)', 6, undefined],
  ['@[Ana B](7) @j', 9, 'j'],
])('in "%s" the caret at %i searches for %p', (written, caret, keyword) => {
  expect(keywordAt(written, caret)).toBe(keyword);
});

test('a picked player takes the place of what was typed', () => {
  expect(insertMention('Hi @an there', 6, ana)).toEqual({ text: 'Hi @[Ana B](7)  there', caret: 10 });
  expect(plainText('Hi @[Ana B](7)  there').slice(0, 10)).toBe('Hi @Ana B ');
});
