import { readState } from '../state';

/** For plain code, at the moment it needs the text; views use `useTranslation` or the translation view. */
export const translate = (key: string): string =>
  readState().lang.translations.find((translation) => translation.key === key)?.value || key;

export const shortString = (text: string, max: number) => (text.length > max ? `${text.slice(0, max - 3)}...` : text);

/** An age as a count and the text that takes it as "#number#". */
export const formatTimeStatus = (seconds: number) => {
  if (seconds < 3600) return { time: Math.max(1, Math.floor(seconds / 60)), status: '#number#m ago' };
  if (seconds < 86400) return { time: Math.floor(seconds / 3600), status: '#number#h ago' };
  return { time: Math.floor(seconds / 86400), status: '#number#d ago' };
};
