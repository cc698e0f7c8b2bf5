import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { JobWordings } from '@/kernel/bff/creation/creation-job';
import { NOTE_KINDS } from '@/kernel/bff/workspace/note-kinds';
import { withoutInlineMedia } from '@/kernel/creation/jobs/inline-media';
import { buildSettings } from '@/kernel/env/build-settings';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { stripMicroappSuffix } from '@/kernel/i18n/microapp-words';
import { listOf, oneOf, withoutNone } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import type { CreationWork, CreationWorksRead } from './creation-work';
import { deduplicateAndMergeWorks, newestWorksFirst } from './merge-works';

const TEXTS = ['id', 'title', 'body', 'status', 'statusLabel', 'createdAt', 'thumbUrl'];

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

/** The works as they were kept on the device; null for a record that is none. */
export function readWorksSnapshot(stored: unknown): CreationWorksRead | null {
  const works = listOf(stored, 'works', (row) =>
    isStoredWork(row) && !SEED.test(row.id) ? sanitizeSnapshotWork(row) : null,
  );
  if (!works) return null;
  return {
    works: newestWorksFirst(deduplicateAndMergeWorks(works)),
    unread: isRecord(stored) && stored.unread === true,
  };
}

/** What goes on the device. Media inside of their addresses would fill its store. */
export function toWorksSnapshot({ works, unread }: CreationWorksRead): CreationWorksRead {
  const lean = works.map((work) => ({
    ...withoutInlineMedia(work),
    thumbUrl: work.thumbUrl.startsWith('data:') ? '' : work.thumbUrl,
  }));
  return { works: lean, unread };
}

/** A kept work with what has changed since: words, hosts, and an app that once got the page of another. */
export function sanitizeSnapshotWork(work: CreationWork): CreationWork {
  const thumbUrl = placed(work.thumbUrl) ?? '';
  if (isStrayFamilyTree(work)) {
    const id = STARTER_APP_IDS.LINEAGE_BOOK;
    const words: JobWordings = FAMILY_TREE_WORDS;
    return {
      ...work,
      title: words[activeLocale()]?.title ?? FAMILY_TREE_WORDS.en.title,
      mediaUrl: getStarterApps().find(({ appId }) => appId === id)?.cdnUrl,
      thumbUrl: `${platformHosts.officialApps}/logos/${id}.svg`,
      i18n: words,
    };
  }
  return withoutNone({
    ...work,
    title: stripMicroappSuffix(work.title) || work.title,
    body: stripMicroappSuffix(work.body) || work.body,
    thumbUrl,
    mediaUrl: placed(work.mediaUrl),
    imageUrl: placed(work.imageUrl),
    coverUrl: placed(work.coverUrl),
  });
}

function isStrayFamilyTree({ id, title, prompt, mediaUrl }: CreationWork): boolean {
  const isFamilyTree = FAMILY_TREE.test(title) || FAMILY_TREE.test(prompt ?? '');
  return isFamilyTree && `${id} ${mediaUrl}`.includes(STARTER_APP_IDS.TRIP_EXPENSES);
}

/** Where the picture is served today. One that nobody here has made is none. */
function placed(url: string | undefined): string | undefined {
  if (!url || url.includes(buildSettings.photoCdnHost)) return undefined;
  return normalizeCreationMediaUrl(url);
}

function isStoredWork(row: unknown): row is CreationWork {
  if (!isRecord(row) || typeof row.progress !== 'number') return false;
  return (
    TEXTS.every((key) => typeof row[key] === 'string') && oneOf(row, 'kind', NOTE_KINDS) !== null
  );
}
