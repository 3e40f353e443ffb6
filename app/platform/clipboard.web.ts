import { extractUrl } from '../utils/webAddresses';
import type { CopiedLink } from './clipboard';

/** A browser asks the member before a page may read the clipboard. It is read only where that was allowed before. */
export async function findCopiedLink(): Promise<CopiedLink | undefined> {
  const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
  const text = state === 'granted' ? await navigator.clipboard.readText() : '';
  return extractUrl(text) ? { text, read: async () => text } : undefined;
}
