import type { Action, PayloadAction } from '@reduxjs/toolkit';

export interface Creator<Payload = void> {
  (...payload: [Payload] extends [void] ? [] : [payload: Payload]): PayloadAction<Payload>;
  readonly type: string;
  match(action: Action<string>): action is PayloadAction<Payload>;
}

/** Makes records of one action type; without an argument the record holds nothing but its type. */
export function creator<Payload = void>(type: string): Creator<Payload>;
export function creator(type: string) {
  const create = (...payload: unknown[]) => (payload.length ? { type, payload: payload[0] } : { type });
  return Object.assign(create, { type, match: (action: Action<string>) => action.type === type });
}
