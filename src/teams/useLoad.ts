export { useLoad } from '../core';
