import { track } from '@/kernel/telemetry/track';
import type { GhostTelemetry } from './run/run-types';

/** For the runs whose events the app's own reports are to have. */
export const ghostTelemetry: GhostTelemetry = { emit: track };
