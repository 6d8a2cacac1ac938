export { ChatNotifications } from './ChatMessageNotification';
export { TeamChat } from './live/TeamChat';
