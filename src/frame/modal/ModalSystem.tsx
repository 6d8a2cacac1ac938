import { type ReactNode, Suspense, useDeferredValue, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  isModalType,
  type ModalType,
  ModalTypes,
  type QueuedModal,
  removeModalByType,
  useAppDispatch,
  useAppSelector,
} from '../../core';
import { logOnce } from '../../platform/log';
import { useLingering } from '../../ui';
import { ModalError } from '../dialogs/ModalError';
import { ModalView } from './ModalView';

/** A method, so that each view may name the data that its kind is queued with. */
interface Drawn {
  draw(data: object): ReactNode;
}

/** Every kind of the modal queue and the view that shows it. */
export type ModalViews = Partial<Record<ModalType, Drawn['draw']>>;

/** For a kind that watches the queue itself and draws a layer of its own. */
export const drawnElsewhere: Drawn['draw'] = () => null;

const messageOf = (data: object | undefined) =>
  data && 'message' in data && typeof data.message === 'string' ? data.message : undefined;

function NothingToShow({ type }: { type: string }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    logOnce(`The modal "${type}" has no view and was closed.`);
    dispatch(removeModalByType(type));
  }, [dispatch, type]);
  return null;
}

/** A second press on the last modal must not reach what lies behind it. */
const DOUBLE_PRESS = 200;

/** Shows the newest entry of the modal queue. */
export function ModalSystem({ views }: { views: ModalViews }) {
  const modals = useAppSelector(({ modalSystem }) => modalSystem.modals);
  // What is on screen stays until the next view has loaded; once closed, it takes no press that would close the next one.
  const entry = useDeferredValue(modals.at(-1));
  const isOpen = modals.length > 0;
  const hasJustClosed = useLingering(isOpen, DOUBLE_PRESS) && !isOpen;
  return (
    <>
      {hasJustClosed && <View style={fixed.shield} />}
      <Suspense>
        {entry && isOpen && <ShownModal entry={entry} isClosed={!modals.includes(entry)} views={views} />}
      </Suspense>
    </>
  );
}

interface ShownModalProps {
  entry: QueuedModal;
  isClosed: boolean;
  views: ModalViews;
}

function ShownModal({ entry, isClosed, views }: ShownModalProps) {
  const { type, data, addedAt } = entry;
  const Shown = isModalType(type) ? views[type] : undefined;
  if (Shown === drawnElsewhere) return null;
  const message = messageOf(data);
  if (!Shown && !message) return <NothingToShow type={type} />;
  return (
    <ModalView type={Shown ? type : ModalTypes.Error} isClosed={isClosed}>
      {Shown ? <Shown key={addedAt} {...data} /> : <ModalError key={addedAt} message={message} />}
    </ModalView>
  );
}

const fixed = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
