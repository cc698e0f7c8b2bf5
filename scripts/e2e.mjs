// The browser tests alone. Words after `--` go to Playwright.
import { requireChromium } from './chromium.mjs';
import { ENV, installMissing } from './install.mjs';
import { runStep } from './steps.mjs';
import { buildForTests } from './web-build.mjs';

installMissing();
requireChromium(ENV);
const build = await buildForTests();
const words = ['test', ...process.argv.slice(2)];
const tests = build.ok && (await runStep('browser tests', 'playwright', words, { show: true }));
process.exitCode = tests?.ok ? 0 : 1;
