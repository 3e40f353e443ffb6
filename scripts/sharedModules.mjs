// The bundler puts every module that two scenes share into one file, and loads that file before anything else. So the
// first screen comes later with every new scene. This script takes the file out of the start, and keeps only modules in
// it that many scenes need. The first scene that needs the file fetches it. Modules that few scenes share are copied
// for each of them, and so is all that the first screens need. A module that is there already is not run again.
// The application works without this script, too: it saves 300 KB of the 680 that would come before the first screen.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Files that the start fetches. They come with copies of all modules that they need, however many. */
const START = /^(FeedsScreen|areas)-/;
/** The areas are there before this one. */
const AFTER_AREAS = /^FeedsScreen-/;
/** Characters of code that are not worth fetching the whole file for. */
const LITTLE = 40_000;
/** A module stays in the shared file if more than this part of all scenes needs it. */
const MANY = 0.04;
/** Characters that tell one version of a file from another. */
const HASH_LENGTH = 10;
/** The whole file comes once nothing else has been asked for this long, in milliseconds. */
const PREFETCH_AFTER = 3000;

/** The last two arguments of a module's definition, before what follows the last one: its id, and the ids it names. */
const DEFINITION_END = /,(\d+),(\[[^\]]*\]|\{.*\})\);(?=\s*(?:__r\(\d+\);\s*)*(?:\/\/.*)?\s*$)/s;

/** Where a module fetches another one later. */
const LATER_IMPORT = /\(\w+\[(\d+)\],\w+\.paths/g;

const modulesOf = (code) =>
  code.split(/\n(?=__d\()/).flatMap((text) => {
    if (!text.startsWith('__d(')) return [];
    const [, id, names] = DEFINITION_END.exec(text) ?? [];
    if (!id) throw new Error(`The bundler ends this module in a new way: … ${text.slice(-300)}`);
    const { paths = {}, ...named } = JSON.parse(names);
    const places = new Set([...text.matchAll(LATER_IMPORT)].map(([, place]) => place));
    const idsAt = (isWanted) => Object.keys(named).flatMap((place) => (isWanted(place) ? [named[place]] : []));
    return [
      {
        text,
        id: Number(id),
        named,
        paths,
        needed: idsAt((place) => !places.has(place)),
        later: idsAt((place) => places.has(place)),
      },
    ];
  });

/** The modules of the shared file that others need, whether themselves or through further ones. */
function neededFor(modules, shared) {
  const found = new Set();
  const add = ({ needed }) => {
    for (const id of needed) {
      const module = shared.get(id);
      if (!module || found.has(module)) continue;
      found.add(module);
      add(module);
    }
  };
  modules.forEach(add);
  return [...found];
}

const laterAddress = (id) => `later-${id}`;

/**
 * The bundler gives no address to a shared module that is imported later, because it expects the module to be there
 * already. Here the module gets an address, which the loader translates into files. So the code names no files, and its
 * own file keeps its name when others change.
 */
const withLaterImports = (code, sharedIds) =>
  modulesOf(code).reduce((changed, { text, id, named, paths, later }) => {
    const shared = later.filter((laterId) => sharedIds.has(laterId));
    if (!shared.length) return changed;
    const addresses = Object.fromEntries(shared.map((laterId) => [laterId, laterAddress(laterId)]));
    const names = JSON.stringify({ ...named, paths: { ...paths, ...addresses } });
    return changed.replace(text, () => text.replace(DEFINITION_END, () => `,${id},${names});`));
  }, code);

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
        const files = before[path] ?? [shared];
        return Promise.all((path.startsWith('later-') ? files : [...files, path]).map(fetchFile));
      };
    },
  });
}

/** Runs in the page, too: what the start will ask for comes along with the application's own file, not after it. */
function fetchAhead({ chinese, member }) {
  let stored = {};
  try {
    stored = localStorage ?? {};
  } catch {
    // This browser refuses to store anything.
  }
  const isChinese = (stored.language ?? navigator.language).startsWith('zh');
  const isMember = 'secure:root.auth.token' in stored;
  for (const href of [...(isChinese ? chinese : []), ...(isMember ? member : [])]) {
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
  const sharedCode = readFileSync(join(scripts, file), 'utf8');
  const sharedIds = new Set(modulesOf(sharedCode).map(({ id }) => id));
  const shared = new Map(modulesOf(withLaterImports(sharedCode, sharedIds)).map((module) => [module.id, module]));

  const write = (name, code) => {
    const hash = createHash('md5').update(code).digest('hex').slice(0, HASH_LENGTH);
    const hashed = `${name}-${hash}.js`;
    writeFileSync(join(scripts, hashed), code);
    return address + hashed;
  };
  const textOf = (modules) => modules.map(({ text }) => text).join('\n');

  const startAddress = /<script src="([^"]*\/index-[^"]+)" defer>/.exec(html)[1];
  const startName = startAddress.slice(address.length);
  const own = readdirSync(scripts)
    .filter((name) => name.endsWith('.js') && name !== file)
    .map((name) => {
      const code = withLaterImports(readFileSync(join(scripts, name), 'utf8'), sharedIds);
      const modules = modulesOf(code);
      return { name, code, modules, needed: neededFor(modules, shared) };
    });
  const importers = [...shared.values(), ...own.flatMap(({ modules }) => modules)];
  const laterModules = new Set(importers.flatMap(({ later }) => later.flatMap((id) => shared.get(id) ?? [])));
  const scenes = own.filter(({ name }) => name !== startName);
  const users = new Map();
  for (const module of scenes.flatMap(({ needed }) => needed)) users.set(module, (users.get(module) ?? 0) + 1);
  const isForMany = (module) => users.get(module) > scenes.length * MANY;
  rmSync(join(scripts, file));
  const sharedFile = write('__common', textOf([...shared.values()].filter(isForMany)));

  /** The files to fetch before another one; without an entry it is the shared one. */
  const before = {};
  /**
   * The files to fetch for these modules. For the start, or if they are small, all modules are copied. Otherwise only
   * those that few scenes need are copied, and the shared file brings the others.
   */
  const filesFor = (name, needed, isStart) => {
    const isCopied = isStart || textOf(needed).length <= LITTLE;
    const copied = isCopied ? needed : needed.filter((module) => !isForMany(module));
    const copy = copied.length ? [write(`shared-${name}`, textOf(copied))] : [];
    return isCopied ? copy : [sharedFile, ...copy];
  };

  for (const module of laterModules) {
    const needed = new Set([module, ...neededFor([module], shared)]);
    before[laterAddress(module.id)] = filesFor(module.id, [...needed]);
  }
  const areas = new Set(scenes.find(({ name }) => name.startsWith('areas-')).needed);
  for (const { name, code, needed } of scenes) {
    writeFileSync(join(scripts, name), code);
    const missing = AFTER_AREAS.test(name) ? needed.filter((module) => !areas.has(module)) : needed;
    before[address + name] = filesFor(name.split('-')[0], missing, START.test(name));
  }
  const start = own.find(({ name }) => name === startName).code;
  rmSync(join(folder, startAddress));
  const addressesOf = (...names) => {
    const files = readdirSync(scripts);
    const found = names.flatMap((name) => files.filter((script) => new RegExp(`^(shared-)?${name}-`).test(script)));
    return found.map((script) => address + script);
  };
  const ahead = {
    chinese: addressesOf('zh'),
    member: [...addressesOf('FeedsScreen', 'areas', 'FeedItemRow'), sharedFile],
  };
  const loader = `(${fetchAhead})(${JSON.stringify(ahead)});(${loadSharedToo})(${JSON.stringify(sharedFile)},${JSON.stringify(before)},${PREFETCH_AFTER})`;
  writeFileSync(
    page,
    html.replace(whole, () => `<script>${loader}</script>`).replace(startAddress, () => write('index', start)),
  );
}
