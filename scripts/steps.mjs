import { spawn } from 'node:child_process';
import { setPriority } from 'node:os';
import { ENV, ROOT } from './install.mjs';

/**
 * Runs a command; prints what it said only when it failed, with a word of advice, or when asked to. A patient one leaves
 * the processor to the steps beside it.
 */
export function runStep(name, command, words, options = {}) {
  const { cwd = ROOT, env = {}, show = false, patient = false, advice = '' } = options;
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, words, {
      cwd,
      env: { ...ENV, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    if (patient && child.pid) setPriority(child.pid, 10);
    const said = [];
    child.stdout.on('data', (text) => said.push(text));
    child.stderr.on('data', (text) => said.push(text));
    child.on('error', (error) => said.push(Buffer.from(String(error))));
    child.on('close', (code) => {
      const ok = code === 0;
      const text = Buffer.concat(said).toString();
      if (!ok || show) console.log(`\n── ${name}\n${text.trimEnd()}`);
      if (!ok && advice) console.log(`\n${advice}`);
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      resolve({ name, ok, text });
    });
  });
}

const KNIP = ['--no-progress', '--no-config-hints'];
const LEFTOVERS = {
  advice:
    'Delete it, with the test that tries it alone. What is offered on purpose says `@public`: see CONTRIBUTING.md.',
};

/** With `changed` only the unit tests that a change since the last commit reaches, and no lives. */
export function quickChecks({ changed = false } = {}) {
  const unitTests = runStep(
    'unit tests',
    'jest',
    ['--silent', ...(changed ? ['--onlyChanged'] : [])],
    { env: { ONLY_FAILURES: '1' }, patient: true },
  );
  return Promise.all([
    runStep('format and lint', 'biome', ['check', '--error-on-warnings', '.']),
    runStep('layers', 'node', ['scripts/layers.mjs']),
    runStep('leftovers', 'knip', KNIP, LEFTOVERS),
    runStep('what only tests use', 'knip', [...KNIP, '--production'], LEFTOVERS),
    runStep('tabs', 'node', ['scripts/tab-routes.mjs']),
    runStep('what a start loads', 'node', ['scripts/start-code.mjs']),
    runStep('page code', 'node', ['scripts/pack-page-code.mjs', '--check']),
    runStep('types (phone)', 'tsc', ['--noEmit', '-p', '.']),
    runStep('types (browser)', 'tsc', ['--noEmit', '-p', 'tsconfig.web.json']),
    ...(changed ? [] : [unitTests.then(playLives)]),
    unitTests,
  ]);
}

/** Always the same ones, so that none breaks by chance. */
function playLives() {
  const advice = 'A rule broke that people rely on: lives/README.md tells how to read it.';
  return runStep('lives', 'node', ['lives/lives.ts', '--lives', '100', '--jobs', '2'], { advice });
}

/** How many tests a runner's closing lines name, as `[passed, failed]`. */
export function countTests({ text }) {
  const line = text.match(/^Tests: .*$/m)?.[0] ?? text;
  const count = (word) => Number(line.match(new RegExp(`(\\d+) ${word}`))?.[1] ?? 0);
  return [count('passed') + count('flaky'), count('failed')];
}
