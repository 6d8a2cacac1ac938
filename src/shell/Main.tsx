import { ChatNotifications } from '../chat';
import { LayoutComponents } from './LayoutComponents';
import { LogoutHandler } from './LogoutHandler';
import {
  AndroidBackButtonBehaviour,
  AppAlerts,
  AppleRevokedCredentialsHandler,
  BannersUpdate,
  BoosterUpdate,
  DayUpdate,
  DeviceTokenUpdate,
  EnergyUpdate,
  LocalNotificationsService,
  LogRetention,
  MultiplierSyncHandler,
  TimeUpdate,
  TransferWindowUpdate,
  UserAccount,
  UserLanguage,
  UserOffersUpdate,
  ViewsUpdate,
} from './services';
import { SocketComponents } from './SocketComponents';

/** The game of a player with a team: its views and its background services. */
export function Main() {
  return (
    <>
      <UserAccount />
      <AppAlerts />
      <UserLanguage />
      <TimeUpdate />
      <EnergyUpdate />
      <UserOffersUpdate />
      <BannersUpdate />
      <AndroidBackButtonBehaviour />
      <LayoutComponents />
      <SocketComponents />
      <ChatNotifications />
      <DeviceTokenUpdate />
      <TransferWindowUpdate />
      <LogoutHandler />
      <AppleRevokedCredentialsHandler />
      <LogRetention />
      <LocalNotificationsService />
      <BoosterUpdate />
      <DayUpdate />
      <ViewsUpdate />
      <MultiplierSyncHandler />
    </>
  );
}
