import { track } from '@/kernel/telemetry/track';
import type { GhostTelemetry } from './run/run-types';

/** Passes a run's events on to the app's own telemetry. */
export const ghostTelemetry: GhostTelemetry = { emit: track };
