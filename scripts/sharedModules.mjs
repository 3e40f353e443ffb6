// The bundler puts every module that two scenes share into one file, and loads that file before anything else: the more
// scenes there are, the later the first screen. Here the file is taken out of the start, and keeps only what many scenes
// need. The first scene that needs it fetches it; what few scenes share comes with each of them as a copy of its own (a
// module that is there already is not run again), and so does all that the first screens need.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** What the start fetches brings all that it needs, however much that is. */
const START = /^(InitLogin|FeedsScreen|areas)-/;
/** Characters of code that are not worth fetching the whole file for. */
const LITTLE = 40_000;
/** What a smaller part of all scenes needs is not worth keeping in the file for all. */
const MANY = 0.04;
/** The whole file comes once nothing else has been asked for this long, in milliseconds. */
const PREFETCH_AFTER = 3000;

/** The last two arguments of a module's definition, before what follows the last one: its id, and the ids it names. */
const DEFINITION_END = /,(\d+),(\[[^\]]*\]|\{.*\})\);(?=\s*(?:__r\(\d+\);\s*)*(?:\/\/.*)?\s*$)/s;

const modulesOf = (code) =>
  code.split(/\n(?=__d\()/).flatMap((text) => {
    const [, id, names] = DEFINITION_END.exec(text) ?? [];
    if (!id) return [];
    const { paths = {}, ...named } = JSON.parse(names);
    return [{ text, id: Number(id), named, paths }];
  });

/** The modules of the shared file that others need, whether themselves or through further ones. */
function neededFor(modules, shared) {
  const needed = new Set();
  const add = ({ named }) => {
    for (const id of Object.values(named)) {
      const module = shared.get(id);
      if (!module || needed.has(module)) continue;
      needed.add(module);
      add(module);
    }
  };
  modules.forEach(add);
  return [...needed];
}

/**
 * What the start imports later has no address when scenes share it: the bundler expects it to be there already. Here it
 * gets one.
 */
const withLaterImports = (start, shared, addressOf) =>
  modulesOf(start).reduce((code, { text, id, named, paths }) => {
    const later = [...text.matchAll(/\(\w+\[(\d+)\],\w+\.paths/g)]
      .map(([, place]) => shared.get(named[place]))
      .filter(Boolean);
    if (!later.length) return code;
    const addresses = Object.fromEntries(later.map((module) => [module.id, addressOf(module)]));
    const names = JSON.stringify({ ...named, paths: { ...paths, ...addresses } });
    return code.replace(text, () => text.replace(DEFINITION_END, () => `,${id},${names});`));
  }, start);

/** Runs in the page before the application: its loader fetches the shared modules along with a scene's own. */
function loadSharedToo(shared, before, prefetchAfter) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    configurable: true,
    get: () => load,
    set(loadFile) {
      // Without a connection a file is asked for again until it arrives; whoever waits for it goes on then.
      const fetchFile = (path) =>
        loadFile(path).catch(() => new Promise((resume) => setTimeout(resume, 1000)).then(() => fetchFile(path)));
      let quiet;
      load = (path) => {
        clearTimeout(quiet);
        quiet = setTimeout(() => fetchFile(shared), prefetchAfter);
        return Promise.all([...(before[path] ?? [shared]), path].map(fetchFile));
      };
    },
  });
}

/**
 * Runs in the page, too: what the start will ask for comes along with the application's own file, not after it. It is given
 * the texts by language, and what the first scene needs for a member and for everybody else.
 */
function fetchAhead({ texts, member, newcomer }) {
  const language = localStorage.getItem('language') ?? navigator.language;
  const scene = 'secure:root.auth.token' in localStorage ? member : newcomer;
  for (const href of [language.startsWith('zh') ? texts.zh : texts.en, ...scene]) {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
  }
}

export function splitSharedModules(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const tag = /<script src="([^"]*\/)(__common-[^"]+)" defer><\/script>/.exec(html);
  if (!tag) return;
  const [whole, address, file] = tag;
  const scripts = join(folder, address);
  const shared = new Map(modulesOf(readFileSync(join(scripts, file), 'utf8')).map((module) => [module.id, module]));

  const write = (name, code) => {
    const hashed = `${name}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(scripts, hashed), code);
    return address + hashed;
  };
  const textOf = (modules) => modules.map(({ text }) => text).join('\n');

  const startAddress = /<script src="([^"]*\/index-[^"]+)" defer>/.exec(html)[1];
  const scenes = readdirSync(scripts)
    .filter((name) => name.endsWith('.js') && ![file, startAddress.slice(address.length)].includes(name))
    .map((name) => ({ name, needed: neededFor(modulesOf(readFileSync(join(scripts, name), 'utf8')), shared) }));
  const users = new Map();
  for (const module of scenes.flatMap(({ needed }) => needed)) users.set(module, (users.get(module) ?? 0) + 1);
  const isForMany = (module) => users.get(module) > scenes.length * MANY;
  rmSync(join(scripts, file));
  const sharedFile = write('__common', textOf([...shared.values()].filter(isForMany)));

  /** The files to fetch before another one; without an entry it is the shared one. */
  const before = {};
  /** What has to be there for these modules: little, or all for the start, as a copy; else what only few scenes need. */
  const filesFor = (name, needed, isStart) => {
    const isCopied = isStart || textOf(needed).length <= LITTLE;
    const copied = isCopied ? needed : needed.filter((module) => !isForMany(module));
    const copy = copied.length ? [write(`shared-${name}`, textOf(copied))] : [];
    return isCopied ? copy : [sharedFile, ...copy];
  };

  const start = withLaterImports(readFileSync(join(folder, startAddress), 'utf8'), shared, (module) => {
    const own = write(`shared-${module.id}`, module.text);
    before[own] = filesFor(`for-${module.id}`, neededFor([module], shared));
    return own;
  });
  rmSync(join(folder, startAddress));

  for (const { name, needed } of scenes) {
    before[address + name] = filesFor(name.split('-')[0], needed, START.test(name));
  }
  const addressesOf = (...names) => {
    const files = readdirSync(scripts);
    const found = names.flatMap((name) => files.filter((script) => new RegExp(`^(shared-)?${name}-`).test(script)));
    return found.map((script) => address + script);
  };
  const ahead = {
    texts: { en: addressesOf('en')[0], zh: addressesOf('zh')[0] },
    member: addressesOf('FeedsScreen', 'areas'),
    newcomer: addressesOf('InitLogin'),
  };
  const loader = `(${fetchAhead})(${JSON.stringify(ahead)});(${loadSharedToo})(${JSON.stringify(sharedFile)},${JSON.stringify(before)},${PREFETCH_AFTER})`;
  writeFileSync(
    page,
    html.replace(whole, () => `<script>${loader}</script>`).replace(startAddress, () => write('index', start)),
  );
}
