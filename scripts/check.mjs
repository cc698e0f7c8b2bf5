/*
 * Installs what is missing, runs the quick checks, and exits with 1 if any step failed.
 */
import { installMissing } from './install.mjs';
import { quickChecks } from './steps.mjs';

installMissing();
const steps = await quickChecks({ changed: true });
process.exitCode = steps.every(({ ok }) => ok) ? 0 : 1;
