import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { AccessibilityInfo, type TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { setLanguage, updateNow } from '../core';
import { createStore } from '../store';
import {
  Button,
  CountdownTimer,
  Coverable,
  GlowAlert,
  Passing,
  PressGuard,
  TextField,
  Tooltip,
  Touchable,
  Translation,
} from '.';
import { Covered } from './layers/covered';

const show = (view: ReactElement) => {
  const store = createStore();
  store.dispatch(updateNow());
  render(view, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return store;
};

afterEach(() => jest.useRealTimers());

test('a countdown reports its end only once', () => {
  jest.useFakeTimers({ now: 1_000_000 });
  const expire = jest.fn();
  const store = show(<CountdownTimer endsIn={62} updatedAt={1_000_000} format="mm:ss" onTimeExpired={expire} />);
  const pass = (seconds: number) =>
    act(() => {
      jest.setSystemTime(Date.now() + seconds * 1000);
      store.dispatch(updateNow());
    });
  pass(1);
  expect(screen.getByText('01:01')).toBeTruthy();
  expect(expire).not.toHaveBeenCalled();
  pass(61);
  pass(1);
  pass(1);
  expect(screen.getByText('00:00')).toBeTruthy();
  expect(expire).toHaveBeenCalledTimes(1);
});

test('a button that sends something ignores presses until the answer is there', async () => {
  let answer = () => undefined as void;
  const send = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  show(<Button onPress={send}>COLLECT</Button>);
  const button = screen.getByRole('button', { name: 'COLLECT' });
  fireEvent.press(button);
  fireEvent.press(button);
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  fireEvent.press(button);
  expect(send).toHaveBeenCalledTimes(2);
});

test('VoiceOver presses a button itself, so that nothing can lie in between, and opens what others hold a button for', () => {
  const [press, hold, never] = [jest.fn(), jest.fn(), jest.fn()];
  show(
    <>
      <Touchable label="Press" onPress={press} onLongPress={never} />
      <Touchable label="Hold" onLongPress={hold} />
      <Touchable label="Disabled" disabled onPress={never} />
    </>,
  );
  screen.getAllByRole('button').forEach((button) => fireEvent(button, 'accessibilityTap'));
  expect([press, hold, never].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
});

test('VoiceOver is sent into a page only when the phone has drawn it', () => {
  jest.useFakeTimers();
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  show(<Coverable isCovered={false} takesFocus />);
  expect(send).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  expect(send).toHaveBeenCalledWith(expect.anything(), 'focus');
});

test('an iPhone is told to read out an explanation, since it does not do so by itself', () => {
  show(
    <Passing onAnimationEnd={jest.fn()}>
      <Tooltip arrow="top">
        <Translation>Maximum multiplier limit:</Translation>
        <Translation>X5</Translation>
      </Tooltip>
    </Passing>,
  );
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Maximum multiplier limit: X5');
});

test('phones read out a notice again when it says something else', () => {
  const Notice = ({ error }: { error: string }) => (
    <GlowAlert type="red">
      <Translation>{error}</Translation>
    </GlowAlert>
  );
  show(<Notice error="Too short" />);
  const tell = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
  screen.rerender(<Notice error="Too short" />);
  expect(tell).not.toHaveBeenCalled();
  screen.rerender(<Notice error="Taken" />);
  expect(tell).toHaveBeenCalledTimes(1);
});

test('something new ignores taps until there is a pause between them; when it is uncovered again, only the first tap', () => {
  jest.useFakeTimers();
  const shielded = (isBehind: boolean) => (
    <Covered value={isBehind}>
      <PressGuard />
    </Covered>
  );
  const { rerender } = render(shielded(false));
  const isUp = () => screen.toJSON() !== null;
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  const tap = () => {
    pass(280);
    fireEvent(screen.root, 'responderGrant');
    pass(80);
    if (isUp()) fireEvent(screen.root, 'responderRelease');
  };
  const cover = (time: number) => {
    rerender(shielded(true));
    pass(time);
    rerender(shielded(false));
  };
  tap();
  tap();
  // Time under a cover does not count: the player has not seen the button yet.
  cover(1000);
  tap();
  pass(280);
  expect(isUp()).toBe(true);
  pass(20);
  expect(isUp()).toBe(false);

  cover(1000);
  expect(isUp()).toBe(true);
  tap();
  expect(isUp()).toBe(false);
});

test('a text field that something else covers gives up the keyboard, which would lie over the buttons there', () => {
  const field = createRef<TextInput>();
  const page = (isCovered: boolean) => (
    <Covered value={isCovered}>
      <TextField ref={field} />
    </Covered>
  );
  const { rerender } = render(page(false));
  const blur = jest.spyOn(field.current!, 'blur').mockClear();
  rerender(page(true));
  expect(blur).toHaveBeenCalledTimes(1);
  rerender(page(false));
  expect(blur).toHaveBeenCalledTimes(1);
});

test('texts change with the language; of two translations the first one counts', () => {
  const store = show(<Translation values={{ team: 'Pine' }}>WELCOME TO #team#</Translation>);
  expect(screen.getByText('WELCOME TO Pine')).toBeTruthy();
  const key = 'WELCOME TO #team#';
  const translations = [
    { key, value: 'WILLKOMMEN BEI #team#' },
    { key, value: 'SECOND' },
  ];
  act(() => void store.dispatch(setLanguage({ locale: 'de', translations })));
  expect(screen.getByText('WILLKOMMEN BEI Pine')).toBeTruthy();
});
