import type { ReactNode } from 'react';
import { View } from 'react-native';
import { gstyles, type Loaded } from '../core';
import { LoadingContainer } from '../ui';
import { LoadFailure } from './LoadFailure';

export interface LoadedViewProps<Answer> {
  /** What `useLoad` gives. */
  load: Loaded<Answer>;
  children: (answer: Answer) => ReactNode;
}

/** Shows what was loaded; until then that it is on its way, or that it has failed and can be asked for again. */
export function LoadedView<Answer>({ load: { answer, failure, loadAgain }, children }: LoadedViewProps<Answer>) {
  if (answer !== undefined) return children(answer);
  if (!failure) return <LoadingContainer />;
  return (
    <View style={[gstyles.containerFull, gstyles.contentCentered]}>
      <LoadFailure {...failure} onRetry={loadAgain} />
    </View>
  );
}
