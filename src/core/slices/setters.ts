import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes reducers that set one field: `const set = setterOf<Shop>()`, then `set('activeTab')`. */
export const setterOf =
  <State extends object>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };

interface ActionMaker<Payload> {
  (payload: never): PayloadAction<Payload>;
  readonly type: string;
}

/** The part of `createReducer`'s builder that is needed here. */
export interface Cases<State> {
  addCase<Payload>(
    creator: ActionMaker<Payload>,
    reducer: (state: State, action: PayloadAction<Payload>) => void,
  ): Cases<State>;
}

/** Adds cases for shared actions that each set one field. */
export const addSetters = <State extends object>(
  cases: Cases<State>,
  setters: { [Field in keyof State]?: ActionMaker<State[Field]> },
) => {
  for (const field in setters) {
    const creator = setters[field];
    if (creator) cases.addCase(creator, (state, { payload }) => void Object.assign(state, { [field]: payload }));
  }
};
