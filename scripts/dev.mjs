import { spawn } from 'node:child_process';
import { install } from './preparation.mjs';

install();
const start = (command, args, env = {}) =>
  spawn(command, args, { stdio: 'inherit', env: { EXPO_NO_TELEMETRY: '1', ...process.env, ...env } });

// The local server reloads itself; the bundler serves the application to browsers and phones.
const server = start('npx', ['tsx', 'watch', 'devserver/main.ts']);
const address = `http://${process.env.ADDRESS ?? 'localhost'}:8080`;
start('npx', ['expo', 'start', ...process.argv.slice(2)], { EXPO_PUBLIC_HOST_URL: address }).on('exit', (code) => {
  server.kill();
  process.exit(code ?? 0);
});
