interface AddressParts {
  base?: string;
  path: string;
  query?: Record<string, unknown>;
}

const normalise = (address: string) =>
  (address.startsWith('file://')
    ? address.replace(/\/{4,}/g, '///')
    : address.replace(/(^[a-z][\w+.-]*:)?\/+/gi, (_slashes, scheme?: string) => (scheme ? `${scheme}//` : '/'))
  )
    .replace(/\/(\?|&|#(?!!))/g, '$1')
    .replace(/(\?.*)/, (query) => `?${query.slice(1).replaceAll('?', '&')}`);

/** Joins a base address, a path and query values into one tidy address. Values that are missing are left out. */
export function build({ base = '', path, query = {} }: AddressParts) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return normalise(`${base}/${path}${pairs.length ? `?${pairs.join('&')}` : ''}`);
}
