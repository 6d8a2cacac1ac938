export type Ok<T = unknown> = { success: true } & T;

/** `error` is a text to show, in English: it is a translation key. `type` names a modal kind or a kind of failure. */
export interface Refusal {
  success: false;
  error: string;
  type?: string;
}

/** The body that goes with an error status. */
export interface FailureBody {
  message: string;
}
