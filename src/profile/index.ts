export { getUserDetails, saveUserDetails } from './api';
export { CopyButton } from './CopyButton';
export { EditAccount } from './EditAccount';
export { EditUserAvatar } from './EditUserAvatar';
export { InputContainer } from './InputContainer';
export { offerInvitation } from './invite/offerInvitation';
export { checkUserName, USERNAME_VALIDATION_ERRORS } from './userName';
