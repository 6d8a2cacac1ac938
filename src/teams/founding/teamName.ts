import { checkName } from '../../core';

/** In this order: wrong length, wrong characters, forbidden name, taken name. The server reports the last two. */
export const TEAM_NAME_VALIDATION_ERRORS = [
  'Please use between 2 and 30 characters',
  'Please use letters, numbers and spaces only',
  'Name cannot contain forbidden words',
  'This name is already taken',
] as const;

export const TEAM_NAME_MAX_LENGTH = 30;

export const checkTeamName = (name: string) => checkName(name, TEAM_NAME_MAX_LENGTH, TEAM_NAME_VALIDATION_ERRORS);

/** The error for a refused name; "" if the refusal has another reason. */
export const refusedTeamName = (type?: string) => {
  const [, , forbidden, taken] = TEAM_NAME_VALIDATION_ERRORS;
  if (type === 'name-forbidden-error') return forbidden;
  return type === 'name-taken-error' ? taken : '';
};
