import { mkdirSync } from 'node:fs';
import { SAMPLE_ACCOUNT } from './accounts/sampleAccounts';
import { createServer } from './server';

// Its days are those of China, wherever it runs.
process.env.TZ = 'Asia/Shanghai';

const port = Number(process.env.PORT ?? 8080);
const dataFolder = process.env.DATA_FOLDER ?? '.data';
const appFolder = process.env.APP_FOLDER ?? 'dist';
// Without an address for phones, nobody else in the network reaches it.
const host = process.env.ADDRESS ? '0.0.0.0' : '127.0.0.1';

mkdirSync(dataFolder, { recursive: true });
createServer({ dataFolder, appFolder })
  .listen({ port, host })
  .then((address) => {
    console.log(`Halvora runs at ${address}`);
    console.log(`Sign in with ${SAMPLE_ACCOUNT.phone} and the password ${SAMPLE_ACCOUNT.password}`);
    console.log('The next number, with the same password, is another member, for a private window beside this one');
  })
  .catch((error) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is taken. Try another one: PORT=${port + 1} npm start` : error.message);
    process.exit(1);
  });
