const operations: Record<string, jest.Mock> = {};

/** Every operation of the server, answering nothing until a test says what. */
export const api = new Proxy(operations, {
  get: (_, name: string) =>
    (operations[name] ??= Object.assign(
      jest.fn(async () => null),
      { findTry: jest.fn(async () => undefined) },
    )),
});
