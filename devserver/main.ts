/*
 * Starts the development server with settings from the environment and prints where to open it and
 * how to sign in. Imports run before the time zone is set, so modules must work out calendar days
 * when called, not while they load.
 */
import { mkdirSync } from 'node:fs';
import { SAMPLE_ACCOUNT } from './accounts/sampleAccounts';
import { createServer } from './server';

// The server's days are those of China, wherever it runs.
process.env.TZ = 'Asia/Shanghai';

const port = Number(process.env.PORT ?? 8080);
const dataFolder = process.env.DATA_FOLDER ?? '.data';
const appFolder = process.env.APP_FOLDER ?? 'dist';
const bundler = process.env.BUNDLER;
// Without an address for phones, nobody else in the network reaches it.
const host = process.env.ADDRESS ? '0.0.0.0' : '127.0.0.1';

/**
 * Keyed by the code of the error; an error with another code or none is printed as it is.
 */
const reasons: Record<string, string> = {
  SQLITE_BUSY: `Halvora runs already, with the data in ${dataFolder}.`,
  EADDRINUSE: `Port ${port} is taken by another program. Please set PORT to another number.`,
};

/**
 * Being async, it turns errors thrown by mkdirSync or createServer into rejections too, so the one
 * catch below handles them all.
 */
async function start() {
  // With recursive, a folder left from an earlier run is no error.
  mkdirSync(dataFolder, { recursive: true });
  const address = await createServer({ dataFolder, appFolder, bundler }).listen({ port, host });
  console.log(`Halvora runs at ${bundler ?? address}`);
  console.log(`Sign in with ${SAMPLE_ACCOUNT.phone} and the password ${SAMPLE_ACCOUNT.password}`);
  console.log('The next number, with the same password, is another member, for a private window beside this one');
}

start().catch((error) => {
  console.error(reasons[error.code] ?? error);
  process.exit(1);
});
