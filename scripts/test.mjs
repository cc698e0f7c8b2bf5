// Every check there is: what CI runs. The browser tests take longest, so all else runs beside them.
import { HOW_TO_GET_ONE, installChromium } from './chromium.mjs';
import { ENV, installMissing } from './install.mjs';
import { buildForPhone } from './phone-build.mjs';
import { countTests, quickChecks, runStep } from './steps.mjs';
import { buildForTests } from './web-build.mjs';

installMissing();
const hasBrowser = installChromium(ENV);
const webBuild = buildForTests();
const phoneBuild = webBuild.then(buildForPhone);
const [checks, builds, android, ...tests] = await Promise.all([
  quickChecks(),
  Promise.all([webBuild, phoneBuild]),
  phoneBuild.then(buildForAndroid),
  webBuild.then((build) => runTests('browser', build)),
  phoneBuild.then((build) => runTests('phone', build)),
]);

const steps = [...checks, ...builds, android, ...tests];
const failed = steps.filter(({ ok }) => !ok).map(({ name }) => name);
const counts = [checks.at(-1), ...tests].map(countTests);
const sum = (at) => counts.reduce((total, count) => total + count[at], 0);
console.log(`\nRan: ${steps.map(({ name }) => name).join(', ')}.`);
console.log(failed.length ? `Failed: ${failed.join(', ')}.` : 'Everything passed.');
console.log(`${sum(0)} passed, ${sum(1)} failed`);
process.exitCode = failed.length ? 1 : 0;

function buildForAndroid() {
  return runStep('Android project', 'expo', ['prebuild', '-p', 'android', '--no-install'], {
    patient: true,
  });
}

/** A busy machine can be too slow for a test: it gets a second try, and is named if it needed that. */
async function runTests(project, { ok }) {
  const name = `${project} tests`;
  if (ok && hasBrowser) {
    const words = ['test', `--project=${project}`, '--retries', '1'];
    const step = await runStep(name, 'playwright', words);
    const [unsteady] = step.text.match(/^ +\d+ flaky\n( {4}.+\n)+/m) ?? [];
    if (step.ok && unsteady) console.log(`Passed at the second try only:\n${unsteady.trimEnd()}`);
    return step;
  }
  console.log(`FAILED ${name}: ${hasBrowser ? 'there is no build to test' : HOW_TO_GET_ONE}`);
  return { name, ok: false, text: '' };
}
