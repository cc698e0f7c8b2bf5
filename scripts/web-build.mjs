import { settingsFor } from './settings.mjs';
import { runStep } from './steps.mjs';

/** Stands in the build for the backend's address; whoever serves the build writes the real one in its place. */
export const BACKEND_PLACEHOLDER = 'http://127.0.0.1:65001';

/** Where the build for the browser tests lies. Who works beside others names a folder below `dist/` of their own. */
export const TEST_BUILD = process.env.E2E_BUILD || 'dist/e2e';

/** One build serves every browser test. */
export function buildForTests() {
  return runStep(
    'build for the browser',
    'expo',
    ['export', '-p', 'web', '--output-dir', TEST_BUILD],
    {
      env: { ...settingsFor(BACKEND_PLACEHOLDER), EXPO_PUBLIC_GALLERY: '1' },
    },
  );
}
