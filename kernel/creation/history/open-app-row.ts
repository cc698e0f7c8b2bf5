import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import { openApp } from '@/kernel/apps/open-app';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import { opensByAddress } from '@/kernel/creation/job-sheet/app-to-open';
import { CREATE_HISTORY_TEXTS } from '@/kernel/i18n/modules/create-history/en';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { CreateHistoryEntry } from './rows';

/** Opens an app where apps run, also while it is still being made. False for whatever the job's sheet is for. */
export function handleHistoryAppRowOpen(row: CreateHistoryEntry): boolean {
  if (row.status === 'cancelled' || !isAppLikeItem(row)) return false;
  const url = row.mediaUrl || row.openUrl || '';
  if (row.status === 'failed') {
    showToast(textsNow(CREATE_HISTORY_TEXTS).appFailed, { type: 'error' });
  } else if (isJobInFlight(row)) {
    void openApp(resolveWorkAppId(row), row.title, url, { forging: true });
  } else {
    void openApp(resolveWorkAppId(row), row.title, opensByAddress(url) ? url : undefined);
  }
  return true;
}
