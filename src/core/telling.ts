import { forgetWithPlayer } from './server/http';
import { addModal, type ModalEntry, openModal, unshiftModal } from './slices/modalSystem';
import { dispatch, readState } from './state';

/** What the player has been told since he came, by kind and number: the server lists much of it until it has been answered. */
const told = new Map<string, unknown>();

const subjectOf = ({ type, data }: ModalEntry) => data ?? type;

export const isTold = (news: string) => told.has(news);

/** What no answer lists again, though the player has not settled it. */
const postponed = new Set<ModalEntry>();
forgetWithPlayer(() => postponed.clear());

/** The player has left it for now: it comes back with him. */
export const tellOnReturn = (entry: ModalEntry) => void postponed.add(entry);

/**
 * The player comes, or comes back, to the game or to one part of it: he is told once more of what he has not settled, but not of
 * what still waits.
 */
export const beginTelling = (part = '') => {
  const waiting = new Set<unknown>(readState().modalSystem.modals.map(subjectOf));
  told.forEach((subject, news) => news.startsWith(part) && !waiting.has(subject) && told.delete(news));
  if (part) return;
  postponed.forEach((entry) => dispatch(addModal(entry)));
  postponed.clear();
};

/** Goes over other news, but waits below what the player has opened himself: he would have to begin anew there. */
const show = (entry: ModalEntry) => {
  const open = openModal(readState().modalSystem);
  const isOwn = open && open.type !== entry.type && !new Set(told.values()).has(subjectOf(open));
  dispatch(isOwn ? unshiftModal(entry) : addModal(entry));
};

/** `news` is such as "event 5"; there are some that no modal tells. */
export const tellOnce = (news: string, entry: ModalEntry | null, tell: (untold: ModalEntry) => unknown = show) => {
  if (!entry || told.has(news)) return;
  told.set(news, subjectOf(entry));
  tell(entry);
};
