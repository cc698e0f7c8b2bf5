/*
 * Supplies the messages around clearing the recent searches and undoing that, in twenty languages.
 * One table holds a complete set of texts per locale, and a small lookup function hands the caller
 * the set for a given locale. The table is a constant that the lookup only reads, so calls need no
 * setup and no particular order. Unlike the text modules with a file per language, the
 * translations here sit side by side.
 */
import type { LocaleCode } from '@/kernel/i18n/locale';
import { resolveModuleCopy, type WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

/**
 * One language's full set of texts. No field is optional, so a new field must be filled in for
 * each locale before the table type-checks. The clearing has three outcomes with a text each,
 * cleared, clearedThisRun and clearMissed; undo and undoMissed belong to the way back.
 */
interface RecentChipsCopy {
  /**
   * The plain success text, with no hint that the searches might return; where that is possible,
   * clearedThisRun fits instead.
   */
  cleared: string;
  /** The device did not keep the clearing. */
  clearedThisRun: string;
  /**
   * The clearing itself failed, so the text must not suggest that the searches are gone, not even
   * for the moment.
   */
  clearMissed: string;
  /**
   * Label of the action that brings cleared searches back. It is a word or two in each language,
   * so keep new ones as short.
   */
  undo: string;
  /**
   * Shown for a failed undo. Many translations, like the English "them", use a pronoun for the
   * searches, so the text makes sense only right after a clearing message.
   */
  undoMissed: string;
}

/**
 * Keyed by locale code; 'zh-Hant' needs quotes because of its hyphen. English comes first and
 * doubles as the last argument of the lookup below, so its entry must stay. The texts hold no
 * placeholders and can be shown as they are.
 */
export const RECENT_CHIPS_DICTS: WholeLocaleDicts<RecentChipsCopy> = {
  en: {
    cleared: 'Recent searches cleared',
    clearedThisRun: 'Cleared for now — they may come back after a restart',
    clearMissed: 'Couldn’t clear your recent searches',
    undo: 'Undo',
    undoMissed: 'Couldn’t bring them back',
  },
  zh: {
    cleared: '已清除最近搜索',
    clearedThisRun: '已暂时清除，重启后可能会再次出现',
    clearMissed: '未能清除最近搜索',
    undo: '撤销',
    undoMissed: '未能恢复',
  },
  'zh-Hant': {
    cleared: '已清除最近搜尋',
    clearedThisRun: '已暫時清除，重新啟動後可能會再次出現',
    clearMissed: '無法清除最近搜尋',
    undo: '復原',
    undoMissed: '無法還原',
  },
  de: {
    cleared: 'Letzte Suchen gelöscht',
    clearedThisRun: 'Vorerst gelöscht – nach einem Neustart können sie wieder da sein',
    clearMissed: 'Letzte Suchen konnten nicht gelöscht werden',
    undo: 'Rückgängig',
    undoMissed: 'Wiederherstellen hat nicht geklappt',
  },
  ja: {
    cleared: '最近の検索を消去しました',
    clearedThisRun: '消去しました。再起動すると元に戻ることがあります',
    clearMissed: '最近の検索を消去できませんでした',
    undo: '元に戻す',
    undoMissed: '元に戻せませんでした',
  },
  fr: {
    cleared: 'Recherches récentes effacées',
    clearedThisRun: 'Effacées pour l’instant, elles peuvent revenir au redémarrage',
    clearMissed: 'Impossible d’effacer les recherches récentes',
    undo: 'Annuler',
    undoMissed: 'Impossible de les rétablir',
  },
  es: {
    cleared: 'Búsquedas recientes borradas',
    clearedThisRun: 'Borradas por ahora; podrían volver al reiniciar',
    clearMissed: 'No se pudieron borrar las búsquedas recientes',
    undo: 'Deshacer',
    undoMissed: 'No se pudieron recuperar',
  },
  ar: {
    cleared: 'تم مسح عمليات البحث الأخيرة',
    clearedThisRun: 'تم المسح مؤقتًا، وقد تظهر مجددًا بعد إعادة التشغيل',
    clearMissed: 'تعذّر مسح عمليات البحث الأخيرة',
    undo: 'تراجع',
    undoMissed: 'تعذّرت استعادتها',
  },
  ko: {
    cleared: '최근 검색어를 지웠어요',
    clearedThisRun: '지웠지만 앱을 다시 시작하면 다시 보일 수 있어요',
    clearMissed: '최근 검색어를 지우지 못했어요',
    undo: '실행 취소',
    undoMissed: '되돌리지 못했어요',
  },
  pt: {
    cleared: 'Pesquisas recentes apagadas',
    clearedThisRun: 'Apagadas por enquanto; podem voltar ao reiniciar',
    clearMissed: 'Não foi possível apagar as pesquisas recentes',
    undo: 'Desfazer',
    undoMissed: 'Não foi possível recuperá-las',
  },
  it: {
    cleared: 'Ricerche recenti cancellate',
    clearedThisRun: 'Cancellate per ora: potrebbero tornare al riavvio',
    clearMissed: 'Impossibile cancellare le ricerche recenti',
    undo: 'Annulla',
    undoMissed: 'Impossibile ripristinarle',
  },
  nl: {
    cleared: 'Recente zoekopdrachten gewist',
    clearedThisRun: 'Voorlopig gewist – na opnieuw opstarten kunnen ze terugkomen',
    clearMissed: 'Recente zoekopdrachten wissen is niet gelukt',
    undo: 'Ongedaan maken',
    undoMissed: 'Terugzetten is niet gelukt',
  },
  ru: {
    cleared: 'Недавние запросы удалены',
    clearedThisRun: 'Пока удалены, но могут вернуться после перезапуска',
    clearMissed: 'Не удалось удалить недавние запросы',
    undo: 'Отменить',
    undoMissed: 'Не удалось вернуть запросы',
  },
  hi: {
    cleared: 'हाल की खोजें मिटाई गईं',
    clearedThisRun: 'अभी मिटा दी गईं, ऐप फिर से खोलने पर वापस आ सकती हैं',
    clearMissed: 'हाल की खोजें नहीं मिटाई जा सकीं',
    undo: 'वापस लाएँ',
    undoMissed: 'खोजें वापस नहीं लाई जा सकीं',
  },
  sv: {
    cleared: 'Senaste sökningar rensade',
    clearedThisRun: 'Rensade för tillfället – de kan komma tillbaka efter omstart',
    clearMissed: 'Det gick inte att rensa senaste sökningar',
    undo: 'Ångra',
    undoMissed: 'Det gick inte att återställa dem',
  },
  tr: {
    cleared: 'Son aramalar temizlendi',
    clearedThisRun: 'Şimdilik temizlendi, yeniden başlatınca geri gelebilir',
    clearMissed: 'Son aramalar temizlenemedi',
    undo: 'Geri al',
    undoMissed: 'Geri getirilemedi',
  },
  id: {
    cleared: 'Pencarian terakhir dihapus',
    clearedThisRun: 'Dihapus untuk sementara, bisa muncul lagi setelah dimulai ulang',
    clearMissed: 'Pencarian terakhir tidak dapat dihapus',
    undo: 'Urungkan',
    undoMissed: 'Tidak dapat dikembalikan',
  },
  no: {
    cleared: 'Siste søk er slettet',
    clearedThisRun: 'Slettet for nå – de kan komme tilbake etter omstart',
    clearMissed: 'Kunne ikke slette siste søk',
    undo: 'Angre',
    undoMissed: 'Kunne ikke hente dem tilbake',
  },
  th: {
    cleared: 'ล้างการค้นหาล่าสุดแล้ว',
    clearedThisRun: 'ล้างแล้วชั่วคราว อาจกลับมาอีกเมื่อเปิดแอปใหม่',
    clearMissed: 'ล้างการค้นหาล่าสุดไม่สำเร็จ',
    undo: 'เลิกทำ',
    undoMissed: 'นำกลับมาไม่สำเร็จ',
  },
  vi: {
    cleared: 'Đã xóa tìm kiếm gần đây',
    clearedThisRun: 'Đã tạm xóa, có thể hiện lại sau khi khởi động lại',
    clearMissed: 'Không thể xóa tìm kiếm gần đây',
    undo: 'Hoàn tác',
    undoMissed: 'Không thể khôi phục',
  },
};

/**
 * Returns the whole set rather than a single string, so the clearing message and its undo label
 * come from the same lookup. For 'de', the German entry gives "Rückgängig" as the undo label.
 */
export function recentChipsCopy(locale: LocaleCode): RecentChipsCopy {
  // The English set is passed along explicitly, next to the table and the requested locale.
  return resolveModuleCopy(RECENT_CHIPS_DICTS, locale, RECENT_CHIPS_DICTS.en);
}
