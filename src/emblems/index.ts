import { provideTeamLogo } from '../ui';
import { TeamLogo } from './TeamLogo';

export * from './AvatarImage';
export * from './CourtAvatar';
export * from './editors/getRandomShirt';
export * from './editors/LogoEditor';
export { saveDetails, takeOverDetails } from './editors/saveDetails';
export { SHIRT_POSITIONS, positionOfPattern } from './editors/shirtOptions';
export * from './editors/ShirtGenerator';
export * from './FrameContainer';
export * from './logoEditor.slice';
export * from './logos';
export * from './OutcomeActionAvatar';
export * from './shirtEditorModal.slice';
export * from './shirts';
export * from './soundAvatar';
export * from './SVGContainer';
export * from './TeamEmblem';
export * from './TeamLogo';
export * from './UserAvatar';

provideTeamLogo(TeamLogo);
