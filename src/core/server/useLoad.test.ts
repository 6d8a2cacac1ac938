import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, AxiosHeaders } from 'axios';
import { useLoad } from './useLoad';

test('an answer that comes after its tab was left is there on the way back', async () => {
  const answers: Record<string, (answer: string) => void> = {};
  const request = (tab: string) => new Promise<string>((resolve) => (answers[tab] = resolve));
  const { result, rerender } = renderHook(({ tab }: { tab: string }) => useLoad(tab, { request: () => request(tab) }), {
    initialProps: { tab: 'first' },
  });
  rerender({ tab: 'second' });
  await act(async () => answers.first?.('one'));
  expect(result.current.answer).toBeUndefined();
  rerender({ tab: 'first' });
  expect([result.current.answer, result.current.isLoading]).toEqual(['one', false]);
});

test('an answer is found again on the way back to its tab, and stays in view while it is loaded anew', async () => {
  const requests: { key: string; end: (answer: string | Error) => void }[] = [];
  const heard: string[] = [];
  const { result, rerender } = renderHook(
    ({ tab }: { tab: string }) =>
      useLoad(tab, {
        request: () =>
          new Promise<string>((resolve, reject) => {
            const end = (answer: string | Error) => (typeof answer === 'string' ? resolve(answer) : reject(answer));
            requests.push({ key: tab, end });
          }),
        onAnswer: (answer) => heard.push(answer),
      }),
    { initialProps: { tab: 'first' } },
  );
  const answer = (value: string | Error) => act(async () => requests.at(-1)?.end(value));
  const shown = () => {
    const { answer: kept, isLoading, hasFailed } = result.current;
    return [kept, isLoading ? 'loading' : hasFailed ? 'failed' : 'still'];
  };

  expect(shown()).toEqual([undefined, 'loading']);
  rerender({ tab: 'second' });
  await act(async () => requests[0]?.end('too late'));
  await answer('two');
  rerender({ tab: 'first' });
  expect(shown()).toEqual([undefined, 'loading']);
  await answer('one');
  rerender({ tab: 'second' });
  expect(shown()).toEqual(['two', 'still']);
  expect([requests.map(({ key }) => key), heard]).toEqual([
    ['first', 'second', 'first'],
    ['two', 'one'],
  ]);

  act(() => result.current.loadAgain());
  expect(shown()).toEqual(['two', 'loading']);
  await answer(new Error('lost'));
  expect(shown()).toEqual(['two', 'failed']);
  act(() => result.current.loadAgain());
  await answer('three');
  expect(shown()).toEqual(['three', 'still']);

  act(() => result.current.loadAgain());
  const config = { headers: new AxiosHeaders() };
  const response = { status: 404, statusText: '', data: { message: 'Gone' }, headers: {}, config };
  await answer(new AxiosError('Not found', '', config, {}, response));
  expect(shown()).toEqual([undefined, 'failed']);
  expect(result.current.failure).toEqual({ reason: 'Gone', isFinal: true });
});
