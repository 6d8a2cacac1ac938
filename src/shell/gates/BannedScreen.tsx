import { Translation } from '../../ui';
import { GateBackground } from './GateBackground';

export function BannedScreen() {
  return (
    <GateBackground>
      <Translation textStyles={{ color: 'white' }}>BANNED</Translation>
    </GateBackground>
  );
}
