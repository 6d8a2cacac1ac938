export { resetHomeScreenReducer } from './homeScreen.slice';
