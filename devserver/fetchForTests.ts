import { request } from 'node:http';
import { text } from 'node:stream/consumers';

/** Stands in for `fetch`, which jest takes away. */
export const fetchForTests = (
  url: string,
  { method, headers, body }: { method?: string; headers?: object; body?: string } = {},
) =>
  new Promise<Response>((resolve, reject) => {
    const sent = request(url, { method, headers: { ...headers } }, async (reply) => {
      const content = await text(reply);
      const status = reply.statusCode ?? 0;
      resolve({ ok: status < 400, status, statusText: '', json: async () => JSON.parse(content) } as Response);
    });
    sent.on('error', reject).end(body);
  });
