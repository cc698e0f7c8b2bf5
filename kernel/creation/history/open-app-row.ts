import { type AppLikeItem, isAppLikeItem } from '@/kernel/apps/app-likeness';
import { openApp } from '@/kernel/apps/open-app';
import { resolveWorkAppId, type WorkItem } from '@/kernel/apps/work-app-id';
import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import { opensByAddress } from '@/kernel/creation/job-sheet/app-to-open';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface AppRow extends AppLikeItem, WorkItem {
  title: string;
  status: string;
  mediaUrl?: string;
  openUrl?: string;
}

/**
 * Opens the app that a job has made or is still making. Closing the app leads back to `origin`. False when the row has
 * no app to open: then the job's sheet is the right place.
 */
export function handleHistoryAppRowOpen(row: AppRow, origin?: string): boolean {
  if (isJobLost(row) || !isAppLikeItem(row)) return false;
  const forging = isJobInFlight(row);
  if (!forging && row.status !== 'completed') {
    // The server sent a status that this version of the app doesn't know.
    showToast(textsNow(CREATION_TEXTS).job.appDeployingToast);
    return true;
  }
  const url = row.mediaUrl || row.openUrl || '';
  const page = forging || opensByAddress(url) ? url : undefined;
  void openApp(resolveWorkAppId(row), row.title, page, { forging, origin });
  return true;
}
