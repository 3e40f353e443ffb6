const { getDefaultConfig } = require('expo/metro-config');
const { publicSettings, readsSettingFiles } = require('./scripts/publicSettings.mjs');

const config = getDefaultConfig(__dirname);
config.cacheVersion = publicSettings();
// In development the bundler reads every `.env` file that it finds, whatever the environment says.
if (!readsSettingFiles) config.resolver.blockList.push(/[\\/]\.env[^\\/]*$/);
// A module runs when it is first used, not when it is first named: much of what the first screen names it never uses.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
// With this setting the browser draws its long lists as phones do.
if (process.env.PHONE_LISTS) {
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = context.resolveRequest(context, name, platform);
    const isList = /components[\\/]List[\\/]List\.web\.tsx$/.test(found.filePath);
    return isList ? { ...found, filePath: found.filePath.replace('.web', '') } : found;
  };
}
module.exports = config;
