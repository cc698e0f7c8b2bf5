import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import { openApp } from '@/kernel/apps/open-app';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import { opensByAddress } from '@/kernel/creation/job-sheet/app-to-open';
import type { CreateHistoryEntry } from './rows';

/** Opens an app where apps run, also while it is still being made. False for whatever the job's sheet is for. */
export function handleHistoryAppRowOpen(row: CreateHistoryEntry): boolean {
  if (isJobLost(row) || !isAppLikeItem(row)) return false;
  const url = row.mediaUrl || row.openUrl || '';
  if (isJobInFlight(row)) {
    void openApp(resolveWorkAppId(row), row.title, url, { forging: true });
  } else {
    void openApp(resolveWorkAppId(row), row.title, opensByAddress(url) ? url : undefined);
  }
  return true;
}
