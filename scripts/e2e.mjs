// The browser tests alone. Words after `--` go to Playwright, but `--no-build`: it takes the build that is there.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { requireChromium } from './chromium.mjs';
import { ENV, installMissing, ROOT } from './install.mjs';
import { runStep } from './steps.mjs';
import { buildForTests, TEST_BUILD } from './web-build.mjs';

installMissing();
requireChromium(ENV);
const words = process.argv.slice(2);
const isBuilt = words.includes('--no-build') && existsSync(join(ROOT, TEST_BUILD, 'index.html'));
const build = isBuilt || (await buildForTests()).ok;
const tests =
  build &&
  (await runStep(
    'browser tests',
    'playwright',
    ['test', ...words.filter((word) => word !== '--no-build')],
    { show: true },
  ));
process.exitCode = tests?.ok ? 0 : 1;
