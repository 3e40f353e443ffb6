import { Language } from '../services/constants/locale';

/** Counts are cut, not rounded: 42.5 gives 42, and 1999 gives 1.9k. */
export function renderCount(value?: number | null) {
  if (typeof value !== 'number') return '';
  return value < 1000 ? String(Math.floor(value)) : `${(Math.floor(value / 100) / 10).toFixed(1)}k`;
}

export function renderCountNumber(value: number | null | undefined, language: string) {
  if (!value) return '0';
  if (value <= 1000) return String(value);
  if (value < 10_000) return String(value).replace(/^\d/, '$&,');
  return language === Language.ZH ? `${Math.floor(value / 10_000)}万` : `${(value / 1000).toFixed(1)}K`;
}

/** A typed whole number without the zeros before it. */
export const removeZero = (text: string) => text.replace(/\b0+/g, '') || '0';

const SIZE_UNITS = ['B', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

export function readableBytes(bytes: number) {
  let size = bytes;
  let unit = 0;
  while (size >= 1024 && unit < SIZE_UNITS.length - 1) {
    size /= 1024;
    unit += 1;
  }
  return `${Number(size.toFixed(2))} ${SIZE_UNITS[unit]}`;
}

const MEBIBYTE = 1_048_576;

export function getFileSize(bytes?: number | null) {
  if (!bytes) return '';
  const size = bytes / MEBIBYTE;
  if (size < 0.1) return '0.1MB';
  return size > 100 ? `${Math.floor(size)}MB` : `${size.toFixed(1)}MB`;
}
