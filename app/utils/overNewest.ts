import { strings } from '../services/translations';
import { ShownError } from './shownError';

/**
 * For a record that the server takes only whole. Applies the member's change to the newest record, so that what others
 * have changed since stays.
 */
export async function overNewest<Newest, Changed>(
  reading: Promise<Newest | null>,
  change: (newest: Newest) => Changed,
): Promise<Changed> {
  const newest = await reading;
  if (!newest) throw new ShownError(strings('common.fetchError'));
  return change(newest);
}
