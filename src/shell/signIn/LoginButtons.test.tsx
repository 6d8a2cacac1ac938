import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setSocialCohort } from '../../core';
import { connectStore } from '../../core/state';
import { GUEST_COHORT } from '../../protocol';
import { createStore } from '../../store';
import { LoginAsGuest } from './LoginButtons';

let mockHasKeys = true;
jest.mock('../../platform/facebook', () =>
  Object.defineProperty({ ...jest.requireActual('../../platform/facebook') }, 'hasFacebook', {
    get: () => mockHasKeys,
  }),
);
jest.mock('../../platform/google', () => ({ ...jest.requireActual('../../platform/google'), hasGoogle: false }));

test.each([
  ['may if the server has chosen his phone', true, GUEST_COHORT, true],
  ['may not before the server has answered', true, null, false],
  ['may if this game knows no other way', false, null, true],
])('a guest %s', (_, hasKeys, cohort, isOffered) => {
  mockHasKeys = hasKeys;
  const store = createStore();
  connectStore(store);
  if (cohort) store.dispatch(setSocialCohort(cohort));
  render(
    <Provider store={store}>
      <LoginAsGuest onTokenRetreived={async () => undefined} />
    </Provider>,
  );
  expect(!!screen.queryByRole('button')).toBe(isOffered);
});
