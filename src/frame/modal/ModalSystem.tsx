import { createContext, Fragment, type ReactNode, Suspense, use, useDeferredValue, useEffect } from 'react';
import {
  closeModal,
  dispatch,
  type ModalRules,
  type ModalType,
  type QueuedModal,
  showMessage,
  shownMessage,
  topModal,
  useAppSelector,
} from '../../core';
import { AndroidBackPressEventCatcher, PressGuard } from '../../ui';
import { ModalError } from '../dialogs/ModalError';
import { ModalGuard } from './ModalGuard';
import { type ModalPlace, ModalView } from './ModalView';
import { OwnModal, useCloseModal } from './useCloseModal';

/** Declared as a method, whose parameters TypeScript checks less strictly: each view can then name its own data. */
interface Drawn {
  draw(data: object): ReactNode;
}

export interface ModalKind extends ModalRules, ModalPlace {
  view: Drawn['draw'] & { fetch?: () => Promise<unknown> };
  /** Stays mounted, with its state, while other modals cover it. */
  stays?: boolean;
}

export type ModalKinds = Partial<Record<ModalType, ModalKind>>;

/** Provided by the app, since the modals belong to features. */
export const ModalTable = createContext<ModalKinds>({});

const Nothing = () => null;

/** For a type whose view reads the queue itself and is rendered elsewhere. */
export const drawnElsewhere = <Data extends object>(): ((data: Data) => ReactNode) => Nothing;

const messageOf = (data: object | undefined) =>
  data && 'message' in data && typeof data.message === 'string' ? data.message : undefined;

const staying = (kinds: ModalKinds) => Object.entries(kinds).flatMap(([type, kind]) => (kind.stays ? type : []));

/** Shows the newest modal of the queue, and over it a newer message, if there is one. */
export function ModalSystem() {
  const kinds = use(ModalTable);
  const queue = useAppSelector(({ modalSystem }) => modalSystem);
  const drawn = useDeferredValue(queue);
  const isQueued = (entry: QueuedModal) => queue.modals.includes(entry);
  const open = topModal(queue);
  const last = topModal(drawn);
  // The previous modal stays on screen until the next one is ready to render, but a closed modal disappears at once.
  const shown = last && !isQueued(last) ? open : last;
  const message = shownMessage(queue);
  useEffect(() => {
    // Load the views of all queued modals, so that each can be shown as soon as the one above it closes.
    queue.modals.forEach(({ type }) => void kinds[type]?.view.fetch?.());
  }, [queue.modals, kinds]);
  return (
    <>
      {open && open !== shown && (
        // The opened modal is not rendered yet: the back button already closes it, not the one still on screen.
        <AndroidBackPressEventCatcher
          key={open.addedAt}
          onAndroidBackPress={() => dispatch(closeModal(open.addedAt))}
        />
      )}
      {/* These Suspense boundaries are always mounted. If one were mounted together with its modal, React would render the modal last, on a slow phone perhaps never. */}
      {staying(kinds).map((kind) => (
        <Suspense key={kind}>
          {drawn.modals
            .filter((each) => each.type === kind && isQueued(each))
            .map((each) => (
              <ShownModal key={each.addedAt} entry={each} isPassed={each !== open} isAway={each !== shown} />
            ))}
        </Suspense>
      ))}
      <Suspense>
        {shown && !kinds[shown.type]?.stays && (
          <ShownModal entry={shown} isDue={drawn.modals.includes(shown)} isPassed={shown !== open} />
        )}
      </Suspense>
      {message && (
        <OwnModal key={message.addedAt} value={message.addedAt}>
          <ModalView part="message">
            <ModalError message={messageOf(message.data)} />
          </ModalView>
        </OwnModal>
      )}
    </>
  );
}

interface ShownModalProps {
  entry: QueuedModal;
  /** False while the modal is not ready to render: its empty layer replaces the closed one. */
  isDue?: boolean;
  /** A newer modal was opened, which may not be rendered yet. */
  isPassed: boolean;
  isAway?: boolean;
}

/** Closes the modal on the back button, unless the view handles that itself. */
function BackCloses() {
  return <AndroidBackPressEventCatcher onAndroidBackPress={useCloseModal()} />;
}

function ShownModal({ entry, isDue = true, isPassed, isAway }: ShownModalProps) {
  const { type, data, addedAt } = entry;
  const { view: Shown, ...place } = use(ModalTable)[type] ?? {};
  if (!Shown || Shown === Nothing) return null;
  /** The server may have opened this modal by a refusal that lacks the modal's data: the refusal's text is shown instead. */
  const giveUp = () => {
    const message = messageOf(data);
    dispatch(closeModal(addedAt));
    if (message) showMessage(message);
  };
  return (
    <OwnModal value={addedAt}>
      <ModalView part="modal" {...place} isAway={isAway}>
        {/* Only the content is keyed: the layer is reused for the next modal. */}
        <Fragment key={`${addedAt} ${isDue}`}>
          <BackCloses />
          <ModalGuard onCrash={giveUp}>{isDue && <Shown {...data} />}</ModalGuard>
          <PressGuard />
        </Fragment>
        {isPassed && <PressGuard />}
      </ModalView>
    </OwnModal>
  );
}
