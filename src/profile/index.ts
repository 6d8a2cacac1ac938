export { getUserDetails, saveUserDetails } from './api';
export { InputContainer } from './InputContainer';
export { checkUserName, USERNAME_VALIDATION_ERRORS } from './userName';
