import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { addModal, ModalTypes, updateUserAccountItems } from '../../core';
import { connectStore } from '../../core/state';
import type { Offer } from '../../protocol';
import { createStore } from '../../store';
import { ModalBetterPack } from './ModalBetterPack';
import { ModalStarterPacks } from './ModalStarterPacks';

const offer = (offerType: Offer['offerType'], level?: number): Offer => ({
  offerType,
  currencyType: 'hardCurrency',
  level,
  pack: { id: offerType, amount: 1200, oldAmount: 600, hardCurrencyAmount: 40 },
  expiresIn: 100,
});

const show = (view: ReactElement, userOffers: Offer[]) => {
  const store = createStore();
  connectStore(store);
  store.dispatch(updateUserAccountItems({ userOffers }));
  store.dispatch(addModal({ type: ModalTypes.BetterPack }));
  store.dispatch(addModal({ type: ModalTypes.StarterPacks }));
  render(<Provider store={store}>{view}</Provider>);
  return store;
};

test.each<[string, ReactElement, Offer[], string[]]>([
  ['the first of the better packs', <ModalBetterPack />, [offer(5), offer(9), offer(4)], ['HUGE OFFER!', 'HUGE OFFER']],
  ['extra gold', <ModalBetterPack />, [offer(4)], ['+100% EXTRA GOLD', 'SPECIAL OFFER', '1,200']],
  ['a starter pack by its level', <ModalStarterPacks />, [offer(4), offer(3, 7)], ['CHAMPIONS CHOICE', '40']],
])('an offer shows %s', (_, view, offers, texts) => {
  show(view, offers);
  texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
});

test('an offer that has run out takes its modal along, and no other', () => {
  const store = show(<ModalBetterPack />, [offer(4), offer(3, 1)]);
  act(() => void store.dispatch(updateUserAccountItems({ userOffers: [offer(3, 1)] })));
  expect(store.getState().modalSystem.modals.map(({ type }) => type)).toEqual([ModalTypes.StarterPacks]);
});
