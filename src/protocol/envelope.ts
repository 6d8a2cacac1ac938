import type { PostRoutes } from './routes';

export type Ok<T = unknown> = { success: true } & T;

/** `error` is a text to show, in English: it is a translation key. `type` names a modal kind or a kind of failure. */
export interface Refusal {
  success: false;
  error: string;
  type?: string;
}

/**
 * These answer without `success`: all went well if the answer has the part that is named here. With `null`, nobody reads the answer,
 * which may be empty.
 */
export const SUCCESS_UNSAID = {
  'training/qualifier': 'training',
  'missions/collect-gift': 'gifts',
  'user/change-language': 'translations',
  'mvp/alert': null,
  'user/read-notice': null,
  'user/app-rating': null,
} as const satisfies { [Route in keyof PostRoutes]?: keyof PostRoutes[Route][1] | null };

/** The body that goes with an error status. */
export interface FailureBody {
  message: string;
}
