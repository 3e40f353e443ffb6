/** The settings that a build writes into the application, which no cache may keep for a build with others. */
export const publicSettings = (environment = process.env) =>
  Object.entries(environment)
    .filter(([name]) => /^EXPO_PUBLIC_|^APP_FLAVOR$/.test(name))
    .sort()
    .join('\n');

/** Whether Expo also takes settings from `.env` files. */
export const readsSettingFiles = !/^(1|true)$/.test(process.env.EXPO_NO_DOTENV);
