/*
 * Runs the installation by itself, as a command of its own.
 */
import { install } from './preparation.mjs';

await install();
