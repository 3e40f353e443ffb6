import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, resolve, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify';
import { answerTo } from './answers';
import { addConfirmationRoute } from './accounts/confirmations';
import { addSpeechRoute } from './chat/speech';
import { continueClaims } from './groups/moderators';
import type { ReceivedForm } from './handlers';
import { addLinkRoutes } from './links/linkRoutes';
import { drawPicture } from './pictures/drawPicture';
import { addPhoneBookRoute } from './people/phoneBook';
import { continueReviews } from './profile/reviews';
import { addPushRoute } from './realtime/pushRoute';
import { openRealtime } from './realtime/connections';
import { openRecords } from './records';
import { addReferenceRoutes } from './reference/siteRoutes';
import { addSampleData } from './sampleData';
import { fileOf, mayRead, openStorage, storeForm } from './storage/objects';
import { sampleFile } from './storage/sampleFile';
import { addSiteRoutes } from './webSite/siteRoutes';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.mp4': 'video/mp4',
  '.vtt': 'text/vtt; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.pdf': 'application/pdf',
  '.ttf': 'font/ttf',
};
const COMPRESSED = /^(text|application\/json|image\/svg)/;
const UPLOAD_LIMIT = 200 * 1024 * 1024;

interface Options {
  /** Holds the database and what is uploaded. */
  dataFolder: string;
  /** The browser version of the application. */
  appFolder: string;
  /** Where the browser version comes from instead while it is being worked on. */
  bundler?: string;
}

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();

const compressed = new Map<string, Buffer>();

/** Sends a file whole or, as players ask for it, in part. */
function sendFile(request: FastifyRequest, reply: FastifyReply, path: string) {
  const type = types[extname(path).toLowerCase()] ?? 'application/octet-stream';
  reply.header('Content-Type', type);
  const content = readFileSync(path);
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (from || to) {
    const start = from ? Number(from) : content.length - Number(to);
    const end = Math.min(from && to ? Number(to) : Infinity, content.length - 1);
    reply.code(206).header('Content-Range', `bytes ${start}-${end}/${content.length}`);
    return reply.send(content.subarray(start, end + 1));
  }
  reply.header('Accept-Ranges', 'bytes');
  if (!COMPRESSED.test(type) || !String(request.headers['accept-encoding']).includes('gzip'))
    return reply.send(content);
  const version = `${path} ${statSync(path).mtimeMs}`;
  const known = compressed.get(version) ?? gzipSync(content);
  compressed.set(version, known);
  return reply.header('Content-Encoding', 'gzip').header('Vary', 'Accept-Encoding').send(known);
}

const toForm = async (request: FastifyRequest) => {
  const headers = { 'Content-Type': String(request.headers['content-type']) };
  return (await new Response(request.body as Uint8Array<ArrayBuffer>, {
    headers,
  }).formData()) as unknown as ReceivedForm;
};

/** Answers the application's operations, keeps its uploads and serves the browser version, all on one address. */
export function createServer({ dataFolder, appFolder, bundler }: Options) {
  openRecords(join(dataFolder, 'halvora.db'));
  openStorage(join(dataFolder, 'oss'));
  addSampleData();
  continueReviews();
  continueClaims();

  const server = fastify({ bodyLimit: UPLOAD_LIMIT });
  server.addContentTypeParser('multipart/form-data', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  // A phone's development build comes from another address than the server's.
  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    reply.header('Access-Control-Allow-Headers', 'Authorization, Content-Type, Accept-Language');
    reply.header('Access-Control-Expose-Headers', 'Date');
    if (request.method === 'OPTIONS') return reply.code(204).send();
  });

  server.route({
    method: ['GET', 'POST'],
    url: '/mbl/*',
    handler: async (request, reply) => {
      // Otherwise iPhones keep responses on their disk, whatever the request says, and even after the sign-out.
      reply.header('Cache-Control', 'no-store');
      const isForm = String(request.headers['content-type']).startsWith('multipart/');
      return answerTo({
        method: request.method,
        path: `/${(request.params as { '*': string })['*']}`,
        params: request.method === 'GET' ? request.query : isForm ? await toForm(request) : (request.body ?? {}),
        token: request.headers.authorization?.replace(/^Bearer /, ''),
        language: request.headers['accept-language']?.startsWith('zh') ? 'zh' : 'en',
        host: `${request.protocol}://${request.headers.host}`,
      });
    },
  });

  server.post('/oss/:bucket/', async (request, reply) => {
    const refusal = await storeForm((request.params as { bucket: string }).bucket, await toForm(request));
    return refusal ? reply.code(403).send({ Code: refusal }) : reply.send('');
  });
  server.get('/oss/:bucket/*', async (request, reply) => {
    const { bucket, '*': key } = request.params as { bucket: string; '*': string };
    const query = request.query as Record<string, string>;
    if (!mayRead(bucket, key, query)) return reply.code(403).send({ Code: 'AccessDenied' });
    // Anybody can upload a page. The sandbox gives it no rights in the browser of whoever opens it.
    if (!key.endsWith('.pdf')) reply.header('Content-Security-Policy', 'sandbox');
    reply.header('X-Content-Type-Options', 'nosniff');
    // Identity cards and licenses are to lie in no cache.
    const isPaper = key.startsWith('static/img/certificates/');
    if (isPaper) reply.header('Cache-Control', 'no-store');
    // A still picture of a film is always drawn, even when the film was uploaded.
    const process = query['x-oss-process'];
    const isStill = process?.startsWith('video/snapshot');
    const file = [fileOf(bucket, key), sampleFile(key)].find((path) => path && isFile(path));
    if (file && !isStill) return sendFile(request, reply, file);
    const picture = drawPicture(isStill ? `${key}.jpg` : key, process);
    if (picture) reply.header('Content-Type', 'image/svg+xml');
    if (picture && !isPaper) reply.header('Cache-Control', 'max-age=300');
    return picture ? reply.send(picture) : reply.code(404).send({ Code: 'NoSuchKey' });
  });

  openRealtime(server.server);
  addPushRoute(server);
  addPhoneBookRoute(server);
  addLinkRoutes(server);
  addSpeechRoute(server);
  addSiteRoutes(server);
  addReferenceRoutes(server);
  addConfirmationRoute(server);

  server.get('/static/img/tmp/check_git.html', async (_request, reply) => reply.code(204).send());

  const root = resolve(appFolder);
  server.get('/*', async (request, reply) => {
    if (bundler) return reply.redirect(bundler + request.url);
    const name = (request.params as { '*': string })['*'];
    const path = resolve(root, name);
    if (path.startsWith(root + sep) && isFile(path)) {
      // The names of these files change with their content.
      if (/^(_expo|assets)\//.test(name)) reply.header('Cache-Control', 'max-age=31536000, immutable');
      return sendFile(request, reply, path);
    }
    return extname(path) ? reply.code(404).send('') : sendFile(request, reply, join(root, 'index.html'));
  });

  return server;
}
