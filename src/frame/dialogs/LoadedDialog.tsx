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

/** A dialog made of what it loads. Whoever does not want to wait for it, or has lost his connection, can leave. */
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
    <CommonModalContainer>
      <CommonModalHeader title="ERROR" mood="warning">
        <CloseModalButton onPress={close} />
      </CommonModalHeader>
      <LoadFailure {...failure} onRetry={loadAgain} />
    </CommonModalContainer>
  );
}
