import { View } from 'react-native';
import { gstyles } from '../../core';
import { LoadingContainer } from '../../ui';
import { LoadFailure } from '../LoadFailure';
import type { LoadedViewProps } from '../LoadedView';
import { CloseModalButton } from '../modal/CloseModalButton';
import { CommonModalContainer, CommonModalHeader } from '../modal/StandardModal';

interface LoadedDialogProps<Answer> extends LoadedViewProps<Answer> {
  close: () => void;
}

/** A dialog that loads its content. It can be closed while loading and after a failure. */
export function LoadedDialog<Answer>({ load, close, children }: LoadedDialogProps<Answer>) {
  const { answer, failure, loadAgain } = load;
  if (answer !== undefined) return children(answer);
  if (!failure) {
    return (
      <View style={gstyles.containerFull}>
        <LoadingContainer />
        <CloseModalButton onPress={close} />
      </View>
    );
  }
  return (
    <CommonModalContainer floor="modal_floor">
      <CommonModalHeader title="ERROR" mood="warning">
        <CloseModalButton onPress={close} />
      </CommonModalHeader>
      <LoadFailure {...failure} onRetry={loadAgain} />
    </CommonModalContainer>
  );
}
