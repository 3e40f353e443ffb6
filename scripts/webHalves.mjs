// Whoever imports `x` is checked against `x.ts` alone. So this writes a line for each `x.web.ts`, by which the type check
// tells whether the browser's half can be used in the same way.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';

const halves = readdirSync('app', { recursive: true })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.web\.tsx?$/.test(file))
  .sort();
const lines = halves.map((file) => {
  const browser = `../app/${file.replace(/\.tsx?$/, '')}`;
  return `({}) as typeof import('${browser}') satisfies typeof import('${browser.replace('.web', '')}');\n`;
});
mkdirSync('.expo', { recursive: true });
writeFileSync('.expo/webHalves.ts', lines.join(''));
