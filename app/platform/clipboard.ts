import { getStringAsync, getUrlAsync, hasUrlAsync } from 'expo-clipboard';
import { extractUrl } from '../utils/webAddresses';
import { IsAndroid } from './screen';

export interface CopiedLink {
  /** The copied text, which has a web address in it. Missing where the phone asks the member before it can be read. */
  text?: string;
  /** Gives the empty text when the member does not let it be read. */
  read(): Promise<string>;
}

/** Tells of a copied web address, without a question to the member. */
export async function findCopiedLink(): Promise<CopiedLink | undefined> {
  if (!IsAndroid())
    return (await hasUrlAsync()) ? { read: async () => (await getUrlAsync().catch(() => null)) ?? '' } : undefined;
  const text = await getStringAsync();
  return extractUrl(text) ? { text, read: async () => text } : undefined;
}
