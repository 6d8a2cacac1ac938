/**
 * npm run pictures                          draws what is new or has changed
 * npm run pictures -- trophy_ card_         draws these anyway, by parts of their names
 * npm run pictures -- --sheet [part]        lays out contact sheets in build/pictures, of a group or by parts of names
 * npm run pictures -- --beside HEAD [part]  the same, and at the left of each picture the one of that commit
 * npm run pictures -- --check               only says what is out of date or faulty
 */
import { settled } from './settled';

const main = async () => {
  const words = process.argv.slice(2);
  const { run } = words.length || !settled() ? await import('./commands') : { run: () => true };
  const fine = await run(words);
  if (fine && !['--sheet', '--beside'].includes(words[0])) console.log('Pictures are in order.');
  process.exitCode = fine ? 0 : 1;
};

void main();
