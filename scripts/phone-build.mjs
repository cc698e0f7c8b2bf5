import { settingsFor } from './settings.mjs';
import { runStep } from './steps.mjs';
import { BACKEND_PLACEHOLDER } from './web-build.mjs';

/** Where the Android bundle for the tests lies. */
export const PHONE_BUILD = 'dist/e2e-phone';

/** Neither small nor fast, as the app that ships is: here it has to come about, and to run in Node. */
export function buildForPhone() {
  const words = ['export', '-p', 'android', '--no-bytecode', '--no-minify'];
  return runStep('build for the phone', 'expo', [...words, '--output-dir', PHONE_BUILD], {
    env: settingsFor(BACKEND_PLACEHOLDER),
    patient: true,
  });
}
