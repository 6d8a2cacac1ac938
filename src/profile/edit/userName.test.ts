import { checkUserName, USERNAME_VALIDATION_ERRORS } from './userName';

const [length, character] = USERNAME_VALIDATION_ERRORS;

test.each([
  ['Al', ''],
  ['A', length],
  ['', length],
  ['x'.repeat(20), ''],
  ['x'.repeat(21), length],
  ['𠮷'.repeat(10), ''],
  ['𠮷'.repeat(11), length],
  ['Ana  7 ', ''],
  ['Jos\u00e9', ''],
  ['Jose\u0301', character],
  ['Иван ½²', ''],
  ['김민수٣', ''],
  ["O'Neil", character],
  ['Player_1', character],
  ['Ana 🏀', character],
  ['A\u200bna', character],
  ['Ana\ud800', character],
  ['ab\u{1c89}', character],
])('the name "%s" gets the error "%s"', (name, error) => {
  expect(checkUserName(name)).toBe(error);
});
