/*
 * Runs both preparations at once, and fails if either does.
 */
import { prepare, prepareChromium } from './tools.mjs';

await Promise.all([prepare(), prepareChromium()]);
