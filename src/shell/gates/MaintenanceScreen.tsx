import { Translation } from '../../ui';
import { GateBackground } from './GateBackground';

export function MaintenanceScreen() {
  return (
    <GateBackground>
      <Translation textStyles={{ color: 'white' }}>MAINTENANCE</Translation>
    </GateBackground>
  );
}
