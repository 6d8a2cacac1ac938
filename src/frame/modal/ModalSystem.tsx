import { createContext, Fragment, type ReactNode, Suspense, use, useDeferredValue, useEffect } from 'react';
import {
  closeModal,
  dispatch,
  type ModalRules,
  type ModalType,
  openModal,
  type QueuedModal,
  showMessage,
  shownMessage,
  useAppSelector,
} from '../../core';
import { AndroidBackPressEventCatcher, Shield } from '../../ui';
import { ModalError } from '../dialogs/ModalError';
import { ModalGuard } from './ModalGuard';
import { type ModalPlace, ModalView } from './ModalView';
import { OwnModal, useCloseModal } from './useCloseModal';

/** A method, so that each view may name the data that its kind is queued with. */
interface Drawn {
  draw(data: object): ReactNode;
}

export interface ModalKind extends ModalRules, ModalPlace {
  view: Drawn['draw'] & { fetch?: () => Promise<unknown> };
  /** Keeps its place and all that is in it while other modals are shown. */
  stays?: boolean;
}

export type ModalKinds = Partial<Record<ModalType, ModalKind>>;

/** Handed in where the game starts: what shows the modals does not know them. */
export const ModalTable = createContext<ModalKinds>({});

const Nothing = () => null;

/** For a kind that watches the queue itself and draws a layer of its own. */
export const drawnElsewhere = <Data extends object>(): ((data: Data) => ReactNode) => Nothing;

const messageOf = (data: object | undefined) =>
  data && 'message' in data && typeof data.message === 'string' ? data.message : undefined;

const staying = (kinds: ModalKinds) => Object.entries(kinds).flatMap(([type, kind]) => (kind.stays ? type : []));

/** Shows the newest modal of the queue, and over it the message that has come since. */
export function ModalSystem() {
  const kinds = use(ModalTable);
  const queue = useAppSelector(({ modalSystem }) => modalSystem);
  const drawn = useDeferredValue(queue);
  const isQueued = (entry: QueuedModal) => queue.modals.includes(entry);
  const open = openModal(queue);
  const last = openModal(drawn);
  // What is on screen stays until the next view can be drawn, unless it has been closed: then it is gone at once, and for good.
  const shown = last && !isQueued(last) ? open : last;
  const message = shownMessage(queue);
  useEffect(() => {
    // What waits below another one is to be there as soon as that has gone.
    queue.modals.forEach(({ type }) => void kinds[type]?.view.fetch?.());
  }, [queue.modals, kinds]);
  return (
    <>
      {open && open !== shown && (
        // The back button means what the player has just opened, not the screen that he still sees.
        <AndroidBackPressEventCatcher
          key={open.addedAt}
          onAndroidBackPress={() => dispatch(closeModal(open.addedAt))}
        />
      )}
      {/* They are there before their modal: one that came with it would draw it last of all, on a slow phone never. */}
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
  /** Until then there is only the layer, in which another one has just been closed. */
  isDue?: boolean;
  /** The next one has been opened, and may not be drawn yet. */
  isPassed: boolean;
  isAway?: boolean;
}

/** The answer to the back button when the view has none of its own. */
function BackCloses() {
  return <AndroidBackPressEventCatcher onAndroidBackPress={useCloseModal()} />;
}

function ShownModal({ entry, isDue = true, isPassed, isAway }: ShownModalProps) {
  const { type, data, addedAt } = entry;
  const { view: Shown, ...place } = use(ModalTable)[type] ?? {};
  if (!Shown || Shown === Nothing) return null;
  /** A refusal may name a modal that needs more than the refusal's text: the player reads that. */
  const giveUp = () => {
    const message = messageOf(data);
    dispatch(closeModal(addedAt));
    if (message) showMessage(message);
  };
  return (
    <OwnModal value={addedAt}>
      <ModalView part="modal" {...place} isAway={isAway}>
        {/* The layer stays from one modal to the next. */}
        <Fragment key={`${addedAt} ${isDue}`}>
          <BackCloses />
          <ModalGuard onCrash={giveUp}>{isDue && <Shown {...data} />}</ModalGuard>
          <Shield />
        </Fragment>
        {isPassed && <Shield />}
      </ModalView>
    </OwnModal>
  );
}
