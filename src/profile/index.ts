export { getUserDetails, saveUserDetails } from './api';
export { CopyButton } from './CopyButton';
export { EditAccount } from './EditAccount';
export { EditUserAvatar } from './EditUserAvatar';
export { InputContainer } from './InputContainer';
export { checkUserName, USERNAME_VALIDATION_ERRORS } from './userName';
