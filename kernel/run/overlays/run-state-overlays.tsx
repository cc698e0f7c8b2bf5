import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { RunOpeningOverlay } from './run-opening-overlay';
import { RunShelfOnlyView } from './run-shelf-only-view';
import { RunUnavailableView } from './run-unavailable-view';

interface RunStateOverlaysProps {
  /** Null until the run is planned. */
  launch: RunLaunch | null;
  /** The run is being planned, so there is no page to show yet. */
  opening: boolean;
  /** Preparing has taken so long that the user should get a way out. */
  slow: boolean;
  /** The page gave no answer. */
  unreachable: boolean;
  title: string;
  summary?: string | null;
  /** The path that the run screen was opened from. */
  returnOrigin: string;
  /** Plans the run anew. */
  onRetry: () => void;
}

/** What the run screen shows while no page runs. */
export function RunStateOverlays({
  launch,
  opening,
  slow,
  unreachable,
  ...overlay
}: RunStateOverlaysProps) {
  const { returnOrigin, onRetry } = overlay;
  if (opening || unreachable) {
    return <RunOpeningOverlay {...overlay} launch={launch} slow={slow || unreachable} />;
  }
  if (launch?.kind === 'chrome') return <RunShelfOnlyView returnOrigin={returnOrigin} />;
  if (launch?.kind !== 'unavailable') return null;
  return <RunUnavailableView launch={launch} returnOrigin={returnOrigin} onRetry={onRetry} />;
}
