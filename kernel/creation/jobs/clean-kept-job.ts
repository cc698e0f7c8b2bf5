import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { JobWordings } from '@/kernel/bff/creation/creation-job';
import { buildSettings } from '@/kernel/env/build-settings';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { withoutNone } from '@/kernel/net/fields';
import type { CreateJob } from './create-job';

/** Earlier releases filled an empty list with works of their own. */
const SEED = /^seed-work-/;
const FAMILY_TREE = /[族家][谱譜]|family\s*tree|genealogy/i;
const FAMILY_TREE_WORDS = {
  en: {
    title: 'Family Tree & Lineage Archive',
    summary: 'Multi-generational family genealogy and lineage mapping',
  },
  zh: { title: '家族树与族谱档案', summary: '记录几代人的家族谱系与传承' },
  'zh-Hant': { title: '家族樹與族譜檔案', summary: '記錄幾代人的家族譜系與傳承' },
  ja: { title: '家系図と一族の記録', summary: '何世代にもわたる家族の系譜をまとめます' },
  ko: { title: '가계도와 족보 기록', summary: '여러 세대에 걸친 가족의 계보를 정리해요' },
} satisfies JobWordings;

/** Brings a job from the device's store up to date: addresses have moved, and one sample app once had a wrong page. */
export function sanitizeSnapshotWork(job: CreateJob): CreateJob | null {
  if (SEED.test(job.id)) return null;
  if (isStrayFamilyTree(job)) {
    const id = STARTER_APP_IDS.LINEAGE_BOOK;
    return {
      ...job,
      title: FAMILY_TREE_WORDS.en.title,
      mediaUrl: getStarterApps().find(({ appId }) => appId === id)?.cdnUrl,
      coverUrl: `${platformHosts.officialApps}/logos/${id}.svg`,
      i18n: FAMILY_TREE_WORDS,
    };
  }
  return withoutNone({
    ...job,
    mediaUrl: placed(job.mediaUrl),
    imageUrl: placed(job.imageUrl),
    coverUrl: placed(job.coverUrl),
  });
}

function isStrayFamilyTree({ id, title = '', prompt = '', mediaUrl }: CreateJob): boolean {
  const isFamilyTree = FAMILY_TREE.test(title) || FAMILY_TREE.test(prompt);
  return isFamilyTree && `${id} ${mediaUrl}`.includes(STARTER_APP_IDS.TRIP_EXPENSES);
}

/** The picture's present address. Stock photos are dropped: no user made them. */
function placed(url: string | undefined): string | undefined {
  if (!url || url.includes(buildSettings.photoCdnHost)) return undefined;
  return normalizeCreationMediaUrl(url);
}
