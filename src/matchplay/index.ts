export { playTable } from './playTable';
