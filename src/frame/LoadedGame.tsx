import { AppStateHandler, BackButton } from '../ui';
import { LoadedView, type LoadedViewProps } from './LoadedView';

/** What is played on a screen: the player can go back while it loads, and sees it as it is when he returns to the app. */
export function LoadedGame<Answer>({ load, children }: LoadedViewProps<Answer>) {
  return (
    <>
      <AppStateHandler onAppResume={load.loadAgain} />
      {load.answer === undefined && <BackButton />}
      <LoadedView load={load}>{children}</LoadedView>
    </>
  );
}
