import { endpoints } from '../endpoints';

type Name = keyof typeof endpoints;
const operations: Partial<Record<Name, jest.Mock>> = {};

/** Every operation of the server. What a test has not answered fails when it is read, and does nothing when it is sent. */
export const api = new Proxy(operations, {
  get: (_, name: Name) =>
    (operations[name] ??= Object.assign(
      jest.fn(async () => {
        if (endpoints[name].method === 'GET') throw new Error(`Nothing answers ${name}`);
        return null;
      }),
      { findTry: jest.fn(async () => undefined) },
    )),
});
