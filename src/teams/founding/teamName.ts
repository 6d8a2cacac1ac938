import { checkName } from '../../core/utilities/nameRule';

/** In this order: wrong length, wrong characters, and the server's refusals of a forbidden and of a taken name. */
export const TEAM_NAME_VALIDATION_ERRORS = [
  'Please use between 2 and 30 characters',
  'Please use letters, numbers and spaces only',
  'Name cannot contain forbidden words',
  'This name is already taken',
] as const;

export const TEAM_NAME_MAX_LENGTH = 30;

export const checkTeamName = (name: string) => checkName(name, TEAM_NAME_MAX_LENGTH, TEAM_NAME_VALIDATION_ERRORS);

/** What a refusal of the server says of the name; "" when it is about something else. */
export const refusedTeamName = (type?: string) => {
  const [, , forbidden, taken] = TEAM_NAME_VALIDATION_ERRORS;
  if (type === 'name-forbidden-error') return forbidden;
  return type === 'name-taken-error' ? taken : '';
};
