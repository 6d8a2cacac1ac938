import { checkName } from '../../core';

export const USERNAME_VALIDATION_ERRORS = [
  'Please use between 2 and 20 characters',
  'Please use letters, numbers and spaces only',
  'Name cannot contain forbidden words',
  'Not enough #icon#<b>Gold</b>',
] as const;

export const USERNAME_MAX_LENGTH = 20;

export const checkUserName = (name: string) => checkName(name, USERNAME_MAX_LENGTH, USERNAME_VALIDATION_ERRORS);
