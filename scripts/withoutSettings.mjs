// What is tried out here must not reach the real server. Imported first, since other modules copy the environment.
for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
process.env.EXPO_NO_DOTENV = '1';
