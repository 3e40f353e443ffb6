const LETTER = 'a-z\\u00a1-\\uffff';
const LABEL = `[${LETTER}\\d](?:[${LETTER}\\d-]*[${LETTER}\\d])?`;
const HOST_NAME = `(?:${LABEL}\\.)+[${LETTER}]{2,}\\.?`;

const PRIVATE_NETWORK = '(?:10|127|169\\.254|192\\.168|172\\.(?:1[6-9]|2\\d|3[01]))\\.';
const PUBLIC_IP = [
  `(?!${PRIVATE_NETWORK})(?:22[0-3]|2[01]\\d|1\\d\\d|[1-9]\\d?)`,
  '(?:25[0-5]|2[0-4]\\d|1?\\d{1,2})',
  '(?:25[0-5]|2[0-4]\\d|1?\\d{1,2})',
  '(?:25[0-4]|2[0-4]\\d|1\\d\\d|[1-9]\\d?)',
].join('\\.');

const WEB_ADDRESS = new RegExp(
  `(?:https?|ftp)://(?:\\S+@)?(?:${HOST_NAME}|${PUBLIC_IP})(?::\\d{2,5})?(?:[/?#]\\S*)?`,
  'gi',
);

/** Every web address in a text. Those of private networks do not count. */
export const extractUrl = (text: string) => text.match(WEB_ADDRESS);

/** The first parameter of that name, not decoded. */
export function getQueryStringParameter(name: string, address: string) {
  const literally = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`[?&]${literally}=([^&#]*)`).exec(address)?.[1] ?? '';
}

/** The parameters of an address or of a query, not decoded. */
export function getQueryParams(address?: string | null): Record<string, string | undefined> | '' {
  if (!address) return '';
  const query = address.slice(address.indexOf('?') + 1);
  return Object.fromEntries(query.split('&').map((pair) => pair.split('=')));
}
