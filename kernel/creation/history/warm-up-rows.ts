import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import { preloadMicroApps } from '@/kernel/apps/page/preload-pages';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { prefetchImages } from '@/kernel/ui/images/prefetch-images';
import { coverOf } from './cells';
import { historyRow } from './rows';

/** Rows are shown in steps. The rows of earlier steps have been loaded already. */
const NEWLY_SHOWN = 10;

/** Gives what is in view a head start: its pictures, and the pages of its apps. */
export function warmUpRows(works: readonly CreateJob[], locale: LocaleCode): void {
  const rows = works.slice(-NEWLY_SHOWN).map((work) => historyRow(work, locale));
  prefetchImages(rows.map(coverOf));
  preloadMicroApps(
    rows
      .filter((row) => row.status === 'completed' && isAppLikeItem(row))
      .map((row) => ({ appId: resolveWorkAppId(row), cdnUrl: row.mediaUrl || row.openUrl })),
  );
}
