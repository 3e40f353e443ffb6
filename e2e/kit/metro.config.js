const { mkdirSync, readdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = path.resolve(__dirname, '../..');

// KIT_PAGES names the pages to bundle, so that a page that does not build yet holds up nobody else.
const pages =
  process.env.KIT_PAGES?.split(',') ?? readdirSync(path.join(__dirname, 'pages')).map((file) => path.parse(file).name);
// In a hidden folder, which the type check passes by.
const pageTable = path.join(__dirname, '.expo', `pages-${pages.join('-').slice(0, 200)}.js`);
mkdirSync(path.dirname(pageTable), { recursive: true });
writeFileSync(
  pageTable,
  `export const pages = {\n${pages.map((page) => `  ${page}: () => import('../pages/${page}'),\n`).join('')}};\n`,
);

const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'kit-pages' ? { type: 'sourceFile', filePath: pageTable } : context.resolveRequest(context, name, platform);

module.exports = config;
