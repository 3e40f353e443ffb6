import { isSameText } from './compare';

/** Whether a record of the server holds what was sent. It may hold more, and numbers as texts. */
export function holds(record: unknown, sent: unknown): boolean {
  if (Array.isArray(sent) && sent.length !== (Array.isArray(record) ? record.length : 0)) return false;
  if (typeof sent === 'object' && sent)
    return Object.entries(sent).every(([field, value]) => holds((record as Record<string, unknown>)?.[field], value));
  return isSameText(String(record ?? ''), String(sent ?? ''));
}
