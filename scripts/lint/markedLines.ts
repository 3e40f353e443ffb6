import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** Lets a rule of ours read a text: the lines that it names, and those that are marked by a comment at their end. */
export function linesNamed(rule: `${string}/${string}`, fixture: string, mark: string) {
  const folder = mkdtempSync(join(tmpdir(), 'lint-'));
  const [config, file] = [join(folder, 'config.json'), join(folder, 'screen.tsx')];
  writeFileSync(
    config,
    JSON.stringify({
      jsPlugins: [resolve(__dirname, `${rule.split('/')[0]}.mjs`)],
      categories: { correctness: 'off' },
      rules: { [rule]: 'warn' },
    }),
  );
  writeFileSync(file, fixture);
  const found = execFileSync(resolve('node_modules/.bin/oxlint'), ['-c', config, '-f', 'unix', file], {
    encoding: 'utf8',
  });
  rmSync(folder, { recursive: true });

  const named = [...found.matchAll(/screen\.tsx:(\d+):/g)].map(([, line]) => Number(line));
  const marked = fixture.split('\n').flatMap((line, index) => (line.endsWith(`// ${mark}`) ? [index + 1] : []));
  return { named: named.sort((a, b) => a - b), marked };
}
