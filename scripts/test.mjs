// Every check there is: what CI runs. The browser tests take longest, so all else runs beside them.
import { HOW_TO_GET_ONE, installChromium } from './chromium.mjs';
import { ENV, installMissing } from './install.mjs';
import { countTests, quickChecks, runStep } from './steps.mjs';
import { buildForTests } from './web-build.mjs';

installMissing();
const hasBrowser = installChromium(ENV);
const webBuild = buildForTests();
const [checks, built, phone, browserTests] = await Promise.all([
  quickChecks(),
  webBuild,
  webBuild.then(buildForPhone),
  webBuild.then(testInBrowser),
]);

const steps = [...checks, built, ...phone, browserTests];
const failed = steps.filter(({ ok }) => !ok).map(({ name }) => name);
const counts = [checks.at(-1), browserTests].map(countTests);
const sum = (at) => counts.reduce((total, count) => total + count[at], 0);
console.log(`\nRan: ${steps.map(({ name }) => name).join(', ')}.`);
console.log(failed.length ? `Failed: ${failed.join(', ')}.` : 'Everything passed.');
console.log(`${sum(0)} passed, ${sum(1)} failed`);
process.exitCode = failed.length ? 1 : 0;

/** Neither small nor fast, as the app that ships is: here it only has to come about. */
async function buildForPhone() {
  const words = ['export', '-p', 'android', '--no-bytecode', '--no-minify'];
  const patient = { patient: true };
  return [
    await runStep('build for the phone', 'expo', [...words, '--output-dir', 'dist/phone'], patient),
    await runStep(
      'Android project',
      'expo',
      ['prebuild', '-p', 'android', '--no-install'],
      patient,
    ),
  ];
}

/** A busy machine can be too slow for a test: it gets a second try, and is named if it needed that. */
async function testInBrowser({ ok }) {
  const name = 'browser tests';
  if (ok && hasBrowser) {
    const step = await runStep(name, 'playwright', ['test', '--retries', '1']);
    const [unsteady] = step.text.match(/^ +\d+ flaky\n( {4}.+\n)+/m) ?? [];
    if (step.ok && unsteady) console.log(`Passed at the second try only:\n${unsteady.trimEnd()}`);
    return step;
  }
  console.log(`FAILED ${name}: ${hasBrowser ? 'there is no build to test' : HOW_TO_GET_ONE}`);
  return { name, ok: false, text: '' };
}
