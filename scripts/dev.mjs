import './withoutSettings.mjs';
import { start } from './commands.mjs';
import { install } from './preparation.mjs';

await install();
const { ADDRESS = 'localhost', PORT = 8080, RCT_METRO_PORT = 8081 } = process.env;
const startWith = (env, ...command) =>
  start(command, { stdio: 'inherit', env: { EXPO_NO_TELEMETRY: '1', ...process.env, ...env } });

// The local server reloads itself; the bundler serves the application to browsers and phones.
const server = startWith({ BUNDLER: `http://${ADDRESS}:${RCT_METRO_PORT}` }, 'tsx', 'watch', 'devserver/main.ts');
const application = { EXPO_PUBLIC_HOST_URL: `http://${ADDRESS}:${PORT}` };
startWith(application, 'expo', 'start', ...process.argv.slice(2)).on('exit', (code) => {
  server.kill();
  process.exit(code ?? 0);
});
