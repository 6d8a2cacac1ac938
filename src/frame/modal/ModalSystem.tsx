import { createContext, type ReactNode, Suspense, use, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type ModalRules,
  type ModalType,
  openModal,
  type QueuedModal,
  removeModal,
  removeModalByType,
  showMessage,
  shownMessage,
  useAppDispatch,
  useAppSelector,
} from '../../core';
import { AndroidBackPressEventCatcher, useLingering } from '../../ui';
import { ModalError } from '../dialogs/ModalError';
import { ModalGuard } from './ModalGuard';
import { type ModalPlace, ModalView } from './ModalView';

/** A method, so that each view may name the data that its kind is queued with. */
interface Drawn {
  draw(data: object): ReactNode;
}

export interface ModalKind extends ModalRules, ModalPlace {
  view: Drawn['draw'];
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

/** A second press on the last modal must not reach what lies behind it. */
const DOUBLE_PRESS = 200;

/** Shows the newest modal of the queue, and over it the message that has come since. */
export function ModalSystem() {
  const kinds = use(ModalTable);
  const queue = useAppSelector(({ modalSystem }) => modalSystem);
  const open = openModal(queue);
  const message = shownMessage(queue);
  // What is on screen stays until the next view has loaded; once closed, it takes no press that would close the next one.
  const entry = useDeferredValue(open);
  const modals = useDeferredValue(queue.modals);
  const isOpen = queue.modals.length > 0;
  const hasJustClosed = useLingering(isOpen, DOUBLE_PRESS) && !isOpen;
  return (
    <>
      {hasJustClosed && <View style={fixed.shield} />}
      {/* They are there before their modal: one that came with it would draw it last of all, on a slow phone never. */}
      {staying(kinds).map((kind) => (
        <Suspense key={kind}>
          {modals
            .filter((each) => each.type === kind && queue.modals.includes(each))
            .map((each) => (
              <ShownModal key={each.addedAt} entry={each} isAway={each !== open} />
            ))}
        </Suspense>
      ))}
      <Suspense>
        {entry && open && !kinds[entry.type]?.stays && (
          <ShownModal entry={entry} isClosed={!queue.modals.includes(entry)} />
        )}
      </Suspense>
      {message && (
        <ModalView key={message.addedAt} part="message">
          <ModalError message={messageOf(message.data)} />
        </ModalView>
      )}
    </>
  );
}

interface ShownModalProps {
  entry: QueuedModal;
  isClosed?: boolean;
  isAway?: boolean;
}

function ShownModal({ entry, isClosed = false, isAway }: ShownModalProps) {
  const dispatch = useAppDispatch();
  const { type, data, addedAt } = entry;
  const { view: Shown, fullScreen, isClear } = use(ModalTable)[type] ?? {};
  if (!Shown || Shown === Nothing) return null;
  // Asked when the view has no answer of its own.
  const close = () => {
    if (!isClosed) dispatch(removeModal());
  };
  /** A refusal may name a modal that needs more than the refusal's text: the player reads that. */
  const giveUp = () => {
    const message = messageOf(data);
    dispatch(removeModalByType(type));
    if (message) showMessage(message);
  };
  return (
    <ModalView part="modal" fullScreen={fullScreen} isClear={isClear} isClosed={isClosed} isAway={isAway}>
      <AndroidBackPressEventCatcher onAndroidBackPress={close} />
      <ModalGuard key={addedAt} onCrash={giveUp}>
        <Shown {...data} />
      </ModalGuard>
    </ModalView>
  );
}

const fixed = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
