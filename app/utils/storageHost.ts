const OTHER_NAME = { '127.0.0.1': 'localhost', localhost: '127.0.0.1' } as const;

/**
 * Where the local server hands out what members have uploaded: under its other name. A page among these files would have
 * the application's rights on the application's own host.
 */
export const storageHostOf = (address: string) =>
  address.replace(
    /^(\w+:\/\/)(127\.0\.0\.1|localhost)(?=[:/]|$)/,
    (_, scheme, name: keyof typeof OTHER_NAME) => scheme + OTHER_NAME[name],
  );
