import { DialogLayer } from './DialogLayer';
import { GateBackground } from './GateBackground';
import { UpdateDialog } from './UpdateDialog';

/** The server no longer supports this version of the game. */
export function ForceUpdateScreen() {
  return (
    <GateBackground>
      <DialogLayer>
        <UpdateDialog />
      </DialogLayer>
    </GateBackground>
  );
}
