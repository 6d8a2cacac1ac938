import { mergeList, unchangedSince } from './mergeAnswer';

test('an answer does not replace fields that have changed since the request', () => {
  const team = { id: 1 };
  const asked = { news: 1, gold: 5, team };
  expect(unchangedSince(asked, { news: 2, gold: 5, team }, { news: 1, gold: 9, team: null, other: 7 })).toEqual({
    gold: 9,
    team: null,
    other: 7,
  });
});

test('an answer does not undo what was added, removed or changed in a list since the request', () => {
  const person = (id: number, name: string) => ({ id, name });
  const [ann, ben, eva] = [person(1, 'Ann'), person(2, 'Ben'), person(3, 'Eva')];
  const renamed = person(1, 'Anna');
  const answered = [person(1, 'Ann'), person(2, 'Ben'), person(4, 'Joe')];
  const list = mergeList(answered, [ann, ben], [renamed, eva], ({ id }) => id);
  expect(list.map(({ name }) => name)).toEqual(['Anna', 'Joe', 'Eva']);
});
