import type { Action } from '@reduxjs/toolkit';

export interface CreatedAction<Payload> extends Action<string> {
  payload: Payload;
}

export interface Creator<Payload = void> {
  (...payload: [Payload] extends [void] ? [] : [payload: Payload]): CreatedAction<Payload>;
  readonly type: string;
  match(action: Action<string>): action is CreatedAction<Payload>;
}

/** Makes records of one action type; without an argument the record holds nothing but its type. */
export function creator<Payload = void>(type: string): Creator<Payload>;
export function creator(type: string) {
  const create = (...payload: unknown[]) => (payload.length ? { type, payload: payload[0] } : { type });
  return Object.assign(create, { type, match: (action: Action<string>) => action.type === type });
}
