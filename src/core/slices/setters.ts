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

/** What `createReducer` hands over, as far as cases that change the state in place need it. */
export interface Cases<State> {
  addCase<Payload>(
    creator: ActionMaker<Payload>,
    reducer: (state: State, action: PayloadAction<Payload>) => void,
  ): Cases<State>;
}

/** Sets fields by actions that are made elsewhere: each field with its action. */
export const addSetters = <State extends object>(
  cases: Cases<State>,
  setters: { [Field in keyof State]?: ActionMaker<State[Field]> },
) => {
  for (const field in setters) {
    const creator = setters[field];
    if (creator) cases.addCase(creator, (state, { payload }) => void Object.assign(state, { [field]: payload }));
  }
};
