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

/** Shows the loaded content; until then a loading view, or the failure with a way to retry. */
export function LoadedView<Answer>({ load: { answer, failure, loadAgain }, children }: LoadedViewProps<Answer>) {
  if (answer !== undefined) return children(answer);
  if (!failure) return <LoadingContainer />;
  return (
    <View style={[gstyles.containerFull, gstyles.contentCentered]}>
      <LoadFailure {...failure} onRetry={loadAgain} />
    </View>
  );
}
