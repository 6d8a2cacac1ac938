import { ChatNotifications } from '../chat';
import { LayoutComponents } from './LayoutComponents';
import { LogoutHandler } from './LogoutHandler';
import { AppAlerts } from './services/AppAlerts';
import { LogRetention } from './services/LogRetention';
import { MultiplierSyncHandler } from './services/MultiplierSyncHandler';
import { UserLanguage } from './services/UserLanguage';
import { UserAccount } from './services/account/UserAccount';
import { DayUpdate } from './services/countdowns/DayUpdate';
import { EnergyUpdate } from './services/countdowns/EnergyUpdate';
import { TimeUpdate } from './services/countdowns/TimeUpdate';
import { TransferWindowUpdate } from './services/countdowns/TransferWindowUpdate';
import { ViewsUpdate } from './services/countdowns/ViewsUpdate';
import { BannersUpdate, BoosterUpdate, FreeAutoAttackEnd, UserOffersUpdate } from './services/countdowns/expiries';
import { AndroidBackButtonBehaviour } from './services/phone/AndroidBackButtonBehaviour';
import { AppleRevokedCredentialsHandler } from './services/phone/AppleRevokedCredentialsHandler';
import { DeviceTokenUpdate } from './services/phone/DeviceTokenUpdate';
import { LocalNotificationsService } from './services/phone/localNotifications';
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
      <FreeAutoAttackEnd />
      <DayUpdate />
      <ViewsUpdate />
      <MultiplierSyncHandler />
    </>
  );
}
