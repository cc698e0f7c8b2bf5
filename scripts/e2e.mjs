// The browser tests alone, or with `--phone` those of the Android bundle. Other words after `--` go to Playwright, but
// `--no-build`: it takes the build that is there.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { requireChromium } from './chromium.mjs';
import { ENV, installMissing, ROOT } from './install.mjs';
import { buildForPhone, PHONE_BUILD } from './phone-build.mjs';
import { runStep } from './steps.mjs';
import { buildForTests, TEST_BUILD } from './web-build.mjs';

installMissing();
requireChromium(ENV);
const words = process.argv.slice(2);
const [project, build, folder, file] = words.includes('--phone')
  ? ['phone', buildForPhone, PHONE_BUILD, 'metadata.json']
  : ['browser', buildForTests, TEST_BUILD, 'index.html'];
const isBuilt = words.includes('--no-build') && existsSync(join(ROOT, folder, file));
const rest = words.filter((word) => word !== '--no-build' && word !== '--phone');
// With "=": else Playwright would take the next words for projects, too.
const tests =
  (isBuilt || (await build()).ok) &&
  (await runStep(`${project} tests`, 'playwright', ['test', `--project=${project}`, ...rest], {
    show: true,
  }));
process.exitCode = tests?.ok ? 0 : 1;
