export { toggleMvpWithExtraRewardInfo } from './mvpModal.slice';
