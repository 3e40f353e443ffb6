/*
 * Builds the application for the browser, as a command of its own.
 */
import { buildForBrowser } from './preparation.mjs';

await buildForBrowser();
