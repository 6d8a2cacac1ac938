import { type Loaded, useTimeout } from '../core';
import { BackButton } from '../ui';
import { LoadedView, type LoadedViewProps } from './LoadedView';

const RETRY_DELAY = 3000;

/** When a reload fails, the player still sees the earlier state, without any error: this retries until it succeeds. */
const useRetry = <Answer,>({ answer, hasFailed, loadAgain }: Loaded<Answer>) => {
  const isOld = answer !== undefined && hasFailed;
  useTimeout(loadAgain, isOld && RETRY_DELAY);
};

/** A screen's content with a back button while it loads. */
export function LoadedGame<Answer>({ load, children }: LoadedViewProps<Answer>) {
  useRetry(load);
  return (
    <>
      {load.answer === undefined && <BackButton />}
      <LoadedView load={load}>{children}</LoadedView>
    </>
  );
}
