/** In this order: wrong length, wrong characters, and the server's refusals of a forbidden and of a taken name. */
export const TEAM_NAME_VALIDATION_ERRORS = [
  'Please use between 2 and 30 characters',
  'Please use letters, numbers and spaces only',
  'Name cannot contain forbidden words',
  'This name is already taken',
] as const;
