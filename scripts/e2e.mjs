// The browser tests alone. Words after `--` go to Playwright.
import { installChromium } from './chromium.mjs';
import { ENV, installMissing } from './install.mjs';
import { runStep } from './steps.mjs';
import { buildForTests } from './web-build.mjs';

installMissing();
if (!installChromium(ENV)) {
  console.error('No browser: install Chromium or Chrome, or name one in CHROMIUM.');
  process.exit(1);
}
const build = await buildForTests();
const words = ['test', ...process.argv.slice(2)];
const tests = build.ok && (await runStep('browser tests', 'playwright', words, { show: true }));
process.exitCode = tests?.ok ? 0 : 1;
