import { emitTelemetryEvent, resetTelemetryQueue } from './event-queue';
import type { TrackProps } from './product-event';

interface TelemetrySink {
  track(name: string, props?: TrackProps): void;
}

const queueSink: TelemetrySink = { track: emitTelemetryEvent };
let sink = queueSink;

/** Track freely: only the names of product events are ever sent. */
export function track(name: string, props?: TrackProps): void {
  try {
    sink.track(name, props);
  } catch {
    // Reporting must never break what it reports on.
  }
}

export function setTelemetry(next: TelemetrySink): void {
  resetTelemetryQueue();
  sink = next;
}

/** For hosts that take back their `setTelemetry`. @public */
export function resetTelemetry(): void {
  setTelemetry(queueSink);
}
