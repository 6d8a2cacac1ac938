import { Translation } from '../../ui';
import { GateBackground } from './GateBackground';

export function ForceUpdateScreen() {
  return (
    <GateBackground>
      <Translation textStyles={{ color: 'white' }}>UPDATE</Translation>
    </GateBackground>
  );
}
