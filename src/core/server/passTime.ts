import { http } from './httpClient';

// For tests in which timers are fake, but requests are real.

let running = 0;
export const runningRequests = () => running;

/** To be called once, before the first request. */
export const countRequests = () => {
  http.interceptors.request.use((config) => {
    running++;
    return config;
  });
  http.interceptors.response.use(
    (answer) => {
      running--;
      return answer;
    },
    (error) => {
      running--;
      throw error;
    },
  );
};

/** Advances the timers until the condition is met, slowly while the server is answering. */
export const pass = async (isDone: () => boolean | Promise<boolean>) => {
  const end = performance.now() + 20_000;
  while (!(await isDone())) {
    if (performance.now() > end) throw new Error('This never comes about');
    jest.advanceTimersByTime(running ? 1 : 100);
    await new Promise(setImmediate);
  }
};
