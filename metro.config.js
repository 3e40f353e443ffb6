const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module runs when it is first used, not when it is first named: much of what the first screen names it never uses.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

/** Nobody uses these two. In the browser, the first animation would load all of React Native's lists for them. */
const isUnusedList = (name) => /[\\/]Animated(Flat|Section)List$/.test(name);
const isBrowserList = (path) => /components[\\/]List[\\/]List\.web\.tsx$/.test(path);
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isUnusedList(name)) return { type: 'empty' };
  const found = context.resolveRequest(context, name, platform);
  // With this setting the browser draws its long lists as phones do.
  if (process.env.PHONE_LISTS && isBrowserList(found.filePath))
    return { ...found, filePath: found.filePath.replace('.web', '') };
  return found;
};
module.exports = config;
