import { forgetWithPlayer } from './server/http';
import { addModal, type ModalEntry, openModal, unshiftModal } from './slices/modalSystem';
import { dispatch, readState } from './state';

// The server lists a reward or a notice in every answer until the player has settled it. Its modal opens once all the same: at the
// start of the game, when it happens, and again after each return.

/** What has opened, by a name such as "event 5", with what its modal shows. */
const opened = new Map<string, unknown>();

const subjectOf = ({ type, data }: ModalEntry) => data ?? type;

export const wasOpened = (name: string) => opened.has(name);

const postponed = new Set<ModalEntry>();
forgetWithPlayer(() => postponed.clear());

/** For a modal that the player has left unsettled and that no answer will list again. */
export const openOnReturn = (entry: ModalEntry) => void postponed.add(entry);

/**
 * The player comes, or comes back, to the game or to one part of it: what he has left unsettled may open once more, but not what
 * still waits. `part` is how the names begin.
 */
export const allowAgain = (part = '') => {
  const waiting = new Set<unknown>(readState().modalSystem.modals.map(subjectOf));
  opened.forEach((subject, name) => name.startsWith(part) && !waiting.has(subject) && opened.delete(name));
  if (part) return;
  postponed.forEach((entry) => dispatch(addModal(entry)));
  postponed.clear();
};

/** Goes over others of its kind, but waits below what the player has opened himself: he would have to begin anew there. */
const show = (entry: ModalEntry) => {
  const open = openModal(readState().modalSystem);
  const isOwn = open && open.type !== entry.type && !new Set(opened.values()).has(subjectOf(open));
  dispatch(isOwn ? unshiftModal(entry) : addModal(entry));
};

/** Without an entry there is nothing to open. */
export const openOnce = (name: string, entry: ModalEntry | null, open: (entry: ModalEntry) => unknown = show) => {
  if (!entry || opened.has(name)) return;
  opened.set(name, subjectOf(entry));
  open(entry);
};
