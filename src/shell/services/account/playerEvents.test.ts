import { setUserAccountData, watchPayment } from '../../../core';
import { connectStore } from '../../../core/state';
import { NoticeTypes } from '../../../protocol';
import { createStore } from '../../../store';
import { answerWith } from '../../../testing/answerWith';
import { handleWebshopEvent } from './playerEvents';

test.each([
  ['the MVP pass', 97, { mvpPass: true, rewards: [] }],
  ['500 gold', 597, { mvpPass: false, rewards: [{ currency: 'hardCurrency', amount: 500 }] }],
])(
  'a purchase whose answer was lost is recognised although %s was bought meanwhile',
  async (_, hardCurrency, details) => {
    const store = createStore();
    connectStore(store);
    store.dispatch(setUserAccountData({ hardCurrency: 100 }));
    const hasHappened = watchPayment({ hardCurrency: -3, energy: 10 });
    const userNotices = [{ id: hardCurrency, type: NoticeTypes.WEBSHOP_PURCHASE, details }];
    answerWith(() => ({ hasMvpPass: details.mvpPass, hardCurrency, userOffers: [], banners: [], userNotices }));
    await handleWebshopEvent();
    expect(hasHappened?.(true)).toBe(true);
  },
);
