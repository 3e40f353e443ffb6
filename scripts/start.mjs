import './withoutSettings.mjs';
import { buildForBrowser } from './preparation.mjs';

await buildForBrowser();
await import('tsx');
await import('../devserver/main.ts');
