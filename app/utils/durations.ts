import { strings } from '../services/translations';

export const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Minutes and seconds; the minutes go on past 59. */
export const getVideoTime = (seconds?: number | null) =>
  seconds ? `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}` : '';

/** Minutes and seconds, with the hours before them from one hour on. */
export function renderVideoTime(seconds = 0) {
  const minutesAndSeconds = `${twoDigits((seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
  return seconds >= 3600 ? `${twoDigits(seconds / 3600)}:${minutesAndSeconds}` : minutesAndSeconds;
}

export const getMinTime = (seconds = 0) => `${Math.max(1, Math.floor(seconds / 60))} ${strings('academy.min')}`;
