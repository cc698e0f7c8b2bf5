/*
 * Supplies the publish center title for a locale, keeping all the translations in one table and
 * leaving the choice of entry to the shared resolver.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface PublishCopy {
  centerTitle: string;
}

/**
 * A new field in PublishCopy has to be filled in for each locale here. The zh-Hant key is quoted
 * because of its hyphen.
 */
const PUBLISH_DICTS: WholeLocaleDicts<PublishCopy> = {
  en: { centerTitle: 'Publish Center' },
  zh: { centerTitle: '发布中心' },
  'zh-Hant': { centerTitle: '發布中心' },
  de: { centerTitle: 'Veröffentlichungen' },
  ja: { centerTitle: '公開センター' },
  fr: { centerTitle: 'Centre de publication' },
  es: { centerTitle: 'Centro de publicación' },
  ar: { centerTitle: 'مركز النشر' },
  ko: { centerTitle: '게시 센터' },
  pt: { centerTitle: 'Central de publicações' },
  it: { centerTitle: 'Centro pubblicazioni' },
  nl: { centerTitle: 'Publicatiecentrum' },
  ru: { centerTitle: 'Центр публикаций' },
  hi: { centerTitle: 'पब्लिश सेंटर' },
  sv: { centerTitle: 'Publiceringscenter' },
  tr: { centerTitle: 'Yayın merkezi' },
  id: { centerTitle: 'Pusat publikasi' },
  no: { centerTitle: 'Publiseringssenter' },
  th: { centerTitle: 'ศูนย์เผยแพร่' },
  vi: { centerTitle: 'Trung tâm xuất bản' },
};

/**
 * The English entry is handed over as the fallback argument.
 */
export function publishCopy(locale: string): PublishCopy {
  return resolveLocaleDict(locale, PUBLISH_DICTS, PUBLISH_DICTS.en);
}
