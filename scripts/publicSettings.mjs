/** The settings that a build writes into the application, which no cache may keep for a build with others. */
export const publicSettings = (environment = process.env) =>
  Object.entries(environment)
    .filter(([name]) => /^EXPO_(PUBLIC_|NO_DOTENV$)|^APP_FLAVOR$/.test(name))
    .sort()
    .join('\n');
