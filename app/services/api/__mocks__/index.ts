import { endpoints } from '../endpoints';
import { setUpHttp } from '../http';

// Nothing looks for the server.
setUpHttp({ isInFront: () => false } as Parameters<typeof setUpHttp>[0]);

type Name = keyof typeof endpoints;
const operations: Partial<Record<Name, jest.Mock>> = {};

/** Every operation of the server. Unless a test gives an answer, reads fail and changes do nothing. */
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
