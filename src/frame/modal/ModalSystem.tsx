import { type ReactNode, Suspense, useDeferredValue, useEffect } from 'react';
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
import { ModalError } from '../dialogs/ModalError';
import { ModalView } from './ModalView';

/** A method, so that each view may name the data that its kind is queued with. */
interface View {
  draw(data: object): ReactNode;
}

/** Every kind of the modal queue and the view that shows it. */
export type ModalViews = Partial<Record<ModalType, View['draw']>>;

/** For a kind that watches the queue itself and draws a layer of its own. */
export const drawnElsewhere: View['draw'] = () => null;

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

/** Shows the newest entry of the modal queue. */
export function ModalSystem({ views }: { views: ModalViews }) {
  const newest = useAppSelector(({ modalSystem }) => modalSystem.modals.at(-1));
  // What is on screen stays until the next view has loaded.
  const entry = useDeferredValue(newest);
  return (
    <Suspense>
      <ShownModal entry={newest && entry} views={views} />
    </Suspense>
  );
}

function ShownModal({ entry, views }: { entry?: QueuedModal; views: ModalViews }) {
  if (!entry) return null;
  const { type, data, addedAt } = entry;
  const View = isModalType(type) ? views[type] : undefined;
  if (View === drawnElsewhere) return null;
  const message = messageOf(data);
  if (!View && !message) return <NothingToShow type={type} />;
  return (
    <ModalView type={View ? type : ModalTypes.Error}>
      {View ? <View key={addedAt} {...data} /> : <ModalError key={addedAt} message={message} />}
    </ModalView>
  );
}
