import { provideTeamLogo } from '../ui';
import { TeamLogo } from './TeamLogo';

export * from './AvatarImage';
export * from './CourtAvatar';
export * from './editors/getRandomShirt';
export * from './editors/LogoEditor';
export { fetchDetails, isNameUnknown, saveDetails, takeOverDetails } from './editors/saveDetails';
export { SHIRT_POSITIONS, positionOfPattern, useEditedAvatar } from './editors/shirtOptions';
export * from './editors/ShirtGenerator';
export { FrameContainer } from './FrameContainer';
export { updateLogoEditorItems } from './logoEditor.slice';
export { LOGOS } from './logos';
export * from './OutcomeActionAvatar';
export * from './safeAvatar';
export { resetShirtReducer, setShirtDetails } from './shirtEditorModal.slice';
export { ShirtNumber } from './ShirtNumber';
export { SHIRTS } from './shirts';
export * from './SVGContainer';
export * from './TeamEmblem';
export * from './teamLight';
export * from './TeamLogo';
export { UserAvatar } from './UserAvatar';

provideTeamLogo(TeamLogo);
