import { render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../store';
import { useAppSelector } from './hooks';
import { updateUserAccountItems } from './slices';
import { useUnhurriedSelector } from './useUnhurriedSelector';

const ROWS = 8;
/** Milliseconds; React pauses after 5. Only drawing takes time here, the same on every machine. */
const ROW_TIME = 6;

const pause = () => new Promise((resolve) => setImmediate(resolve));

afterEach(() => {
  jest.restoreAllMocks();
  globalThis.IS_REACT_ACT_ENVIRONMENT = true;
});

test('a view whose values change all the time is drawn in short steps, and never with values of another season', async () => {
  const store = createStore();
  /** A season's gold is a hundred times its number, and a little more with each gain. */
  const win = (number: number, gain: number) =>
    store.dispatch(
      updateUserAccountItems({ season: { number, matchday: 1 }, hardCurrency: 100 * number + gain }, 'all'),
    );
  win(1, 0);

  let time = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => time);
  let inOneGo = 0;
  let longest = 0;
  const Row = ({ gold }: { gold: number }) => {
    time += ROW_TIME;
    longest = Math.max(longest, ++inOneGo);
    return gold;
  };
  const drawn: [season: number, gold: number][] = [];
  const Crowd = () => {
    const season = useAppSelector(({ userAccount }) => userAccount.season.number);
    const gold = useUnhurriedSelector(({ userAccount }) => userAccount.hardCurrency, season);
    useEffect(() => {
      drawn.push([season, gold]);
    }, [season, gold]);
    return Array.from({ length: ROWS }, (_, row) => <Row key={row} gold={gold} />);
  };
  const { unmount } = render(
    <Provider store={store}>
      <Crowd />
    </Provider>,
  );
  const isDrawn = async (gold: number) => {
    while (drawn.at(-1)?.[1] !== gold) await pause();
  };

  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
  longest = 0;
  for (let gain = 1; gain < 60; gain++) {
    inOneGo = 0;
    win(1, gain);
    await pause();
  }
  expect(drawn.length).toBeGreaterThan(3);
  expect(longest).toBeLessThan(ROWS);

  await isDrawn(159);
  win(1, 70);
  win(2, 0);
  await isDrawn(200);
  win(2, 5);
  await isDrawn(205);
  expect(drawn.filter(([season, gold]) => Math.floor(gold / 100) !== season)).toEqual([]);
  unmount();
});
