export { setFlipAnimationStep } from './matchPlayScreen.slice';
export { playTable } from './playTable';
