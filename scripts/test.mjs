// Every check there is: what CI runs.
import { HOW_TO_GET_ONE, installChromium } from './chromium.mjs';
import { ENV, installMissing } from './install.mjs';
import { countTests, quickChecks, runStep } from './steps.mjs';
import { buildForTests } from './web-build.mjs';

installMissing();
const hasBrowser = installChromium(ENV);
const steps = await quickChecks();
const unitTests = steps.at(-1);

steps.push(await buildForTests());
steps.push(
  await runStep('build for the phone', 'expo', [
    'export',
    '-p',
    'android',
    '--output-dir',
    'dist/phone',
  ]),
);
steps.push(await runStep('Android project', 'expo', ['prebuild', '-p', 'android', '--no-install']));
const browserTests = hasBrowser
  ? await runStep('browser tests', 'playwright', ['test'])
  : { name: 'browser tests', ok: false, text: '' };
if (!hasBrowser) console.log(`FAILED browser tests: ${HOW_TO_GET_ONE}`);
steps.push(browserTests);

const counts = [countTests(unitTests), countTests(browserTests)];
const failed = steps.filter(({ ok }) => !ok).map(({ name }) => name);
console.log(`\nRan: ${steps.map(({ name }) => name).join(', ')}.`);
console.log(failed.length ? `Failed: ${failed.join(', ')}.` : 'Everything passed.');
console.log(`${counts[0][0] + counts[1][0]} passed, ${counts[0][1] + counts[1][1]} failed`);
process.exitCode = failed.length ? 1 : 0;
