/** A browser asks the member before it tells; it is read only where that was allowed before. */
export async function readClipboard() {
  try {
    const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
    return state === 'granted' ? await navigator.clipboard.readText() : '';
  } catch {
    return '';
  }
}
