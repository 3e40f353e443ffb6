// The bundler puts every module that two scenes share into one file, and loads that file before anything else: the more
// scenes there are, the later the first screen. Here the file is taken out of the start. The first scene that needs it fetches it;
// the first screens, and whoever needs little of it, bring their own copy of that (a module that is there already is not run again).
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FIRST_SCREENS = /^(InitLogin|FeedsScreen)-/;
/** Characters of code that are not worth fetching the whole file for. */
const LITTLE = 40_000;
const PREFETCH_AFTER = 3000;

const modulesOf = (code) =>
  code
    .split(/\n(?=__d\()/)
    .map((text) => {
      const [, id, dependencies] = /,(\d+),(\[[^\]]*\]|\{.*\})\);\s*(?:\/\/.*)?\s*$/s.exec(text) ?? [];
      return {
        text,
        id: Number(id),
        dependencies: [...(dependencies ?? '').replace(/"paths":\{.*?\}/, '').matchAll(/(?:"\d+":|[[,])(\d+)/g)].map(
          ([, dependency]) => Number(dependency),
        ),
      };
    })
    .filter(({ id }) => id);

/** The modules of the shared file that a scene needs, whether itself or through others. */
function neededBy(scene, shared) {
  const needed = new Set();
  const add = (ids) => {
    for (const id of ids) {
      const module = shared.get(id);
      if (!module || needed.has(module)) continue;
      needed.add(module);
      add(module.dependencies);
    }
  };
  for (const { dependencies } of modulesOf(scene)) add(dependencies);
  return [...needed];
}

/** Runs in the page before the application: its loader fetches the shared modules along with a scene's own. */
function loadSharedToo(shared, own, prefetchAfter) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    configurable: true,
    get: () => load,
    set(loadFile) {
      load = (path) => {
        const before = path in own ? own[path] : shared;
        return before ? Promise.all([loadFile(before), loadFile(path)]) : loadFile(path);
      };
      setTimeout(() => loadFile(shared).catch(() => {}), prefetchAfter);
    },
  });
}

export function splitSharedModules(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const tag = /<script src="([^"]*\/)(__common-[^"]+)" defer><\/script>/.exec(html);
  if (!tag) return;
  const [whole, address, file] = tag;
  const scripts = join(folder, address);
  const shared = new Map(modulesOf(readFileSync(join(scripts, file), 'utf8')).map((module) => [module.id, module]));

  const own = {};
  for (const name of readdirSync(scripts).filter((script) => script.endsWith('.js'))) {
    const needed = neededBy(readFileSync(join(scripts, name), 'utf8'), shared);
    if (!needed.length) own[address + name] = null;
    const code = needed.map(({ text }) => text).join('\n');
    if (!code || (code.length > LITTLE && !FIRST_SCREENS.test(name))) continue;
    const hash = createHash('md5').update(code).digest('hex');
    const copy = `shared-${name.split('-')[0]}-${hash}.js`;
    writeFileSync(join(scripts, copy), code);
    own[address + name] = address + copy;
  }
  const loader = `(${loadSharedToo})(${JSON.stringify(address + file)},${JSON.stringify(own)},${PREFETCH_AFTER})`;
  writeFileSync(
    page,
    html.replace(whole, () => `<script>${loader}</script>`),
  );
}
