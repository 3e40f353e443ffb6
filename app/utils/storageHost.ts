const OTHER_NAME = { '127.0.0.1': 'localhost', localhost: '127.0.0.1' } as const;

/**
 * The local server hands out uploaded files under its other name. Under the application's own host, an uploaded page
 * would have the application's rights.
 */
export const storageHostOf = (address: string) =>
  address.replace(
    /^(\w+:\/\/)(127\.0\.0\.1|localhost)(?=[:/]|$)/,
    (_, scheme, name: keyof typeof OTHER_NAME) => scheme + OTHER_NAME[name],
  );
