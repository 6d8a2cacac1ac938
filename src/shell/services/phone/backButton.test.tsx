import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { bringModal, showMessage } from '../../../core';
import { connectStore } from '../../../core/state';
import { ModalSystem, ModalTable } from '../../../frame';
import { createStore } from '../../../store';
import { AndroidBackPressEventCatcher, Coverable, Layer, SlidingPage } from '../../../ui';
import { AndroidBackButtonBehaviour } from './AndroidBackButtonBehaviour';

type Screens = NonNullable<ComponentProps<typeof NavigationContainerRefContext>['value']>;

/** The screen handles only the first press itself. */
function Shot({ onBack }: { onBack: () => void }) {
  const [isOver, setIsOver] = useState(false);
  const leave = () => {
    setIsOver(true);
    onBack();
  };
  return isOver ? null : <AndroidBackPressEventCatcher onAndroidBackPress={leave} />;
}

function Album() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Coverable isCovered={isOpen}>
        <Text>Album</Text>
      </Coverable>
      <SlidingPage subject={isOpen}>
        {() => (
          <>
            <Text>Page</Text>
            <AndroidBackPressEventCatcher onAndroidBackPress={() => setIsOpen(false)} />
          </>
        )}
      </SlidingPage>
    </>
  );
}

const kinds = {
  news: { view: Album },
  shop: { view: () => <Text>Shop</Text> },
  'exit-app': { view: () => <Text>Leave?</Text> },
};

afterEach(() => jest.useRealTimers());

test('a back press, even a double one, closes only what is in front', async () => {
  jest.useFakeTimers();
  const store = createStore();
  connectStore(store);
  const steps: string[] = [];
  let canGoBack = true;
  const screens: Partial<Screens> = {
    canGoBack: () => canGoBack,
    goBack: () => {
      steps.push('screen');
      canGoBack = false;
    },
  };
  const game = (hasShot: boolean) => (
    <Provider store={store}>
      <NavigationContainerRefContext value={screens as Screens}>
        <AndroidBackButtonBehaviour />
        <Layer part="screen">{hasShot && <Shot onBack={() => steps.push('shot')} />}</Layer>
        <ModalTable value={kinds}>
          <ModalSystem />
        </ModalTable>
      </NavigationContainerRefContext>
    </Provider>
  );
  const { rerender } = render(game(false));
  await act(async () => void store.dispatch(bringModal({ type: 'shop' })));
  await act(async () => void store.dispatch(bringModal({ type: 'news' })));
  await act(async () => showMessage('No connection'));
  // The new screen is mounted after the modals, but lies behind them.
  rerender(game(true));

  const seen = () => ['No connection', 'Page', 'Album', 'Shop'].filter((text) => screen.queryByText(text));
  const escape = () => Object.assign(new Event('keydown'), { key: 'Escape' });
  const tap = () => act(async () => void window.dispatchEvent(escape()));
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  /** A double press. */
  const press = async () => {
    await pass(300);
    await tap();
    await pass(120);
    await tap();
  };
  const after = [seen()];
  for (let count = 0; count < 4; count++) {
    await press();
    after.push(seen());
  }
  expect(after).toEqual([['No connection'], ['Page'], ['Album'], ['Shop'], []]);

  expect(steps).toEqual([]);
  await press();
  expect(steps).toEqual(['shot']);
  await press();
  expect(steps).toEqual(['shot', 'screen']);
  await press();
  expect(screen.getByText('Leave?')).toBeTruthy();
});
