import type { LocaleText } from '@/kernel/i18n/translate';

/** What a toast says when nothing of its own text may be shown. */
export const TOAST_DEFAULT_MSG_DICT: LocaleText = {
  en: 'Completed',
  zh: '操作已完成',
  'zh-Hant': '操作已完成',
  de: 'Abgeschlossen',
  ja: '完了しました',
  fr: 'Terminé',
  es: 'Completado',
  ar: 'تم بنجاح',
  ko: '완료되었습니다',
  pt: 'Concluído',
  it: 'Completato',
  nl: 'Voltooid',
  ru: 'Завершено',
  hi: 'पूरा हुआ',
  sv: 'Slutförd',
  tr: 'Tamamlandı',
  id: 'Selesai',
  no: 'Fullført',
  th: 'เสร็จสมบูรณ์',
  vi: 'Đã hoàn tất',
};

/** The same for errors and warnings. */
export const TOAST_FAILED_MSG_DICT: LocaleText = {
  en: 'That didn’t work',
  zh: '操作未成功',
  'zh-Hant': '操作未成功',
  de: 'Das hat nicht geklappt',
  ja: 'うまくいきませんでした',
  fr: 'Ça n’a pas fonctionné',
  es: 'No se pudo completar',
  ar: 'تعذّر إتمام ذلك',
  ko: '완료하지 못했어요',
  pt: 'Não deu certo',
  it: 'Operazione non riuscita',
  nl: 'Dat is niet gelukt',
  ru: 'Не получилось',
  hi: 'यह नहीं हो पाया',
  sv: 'Det gick inte',
  tr: 'Bu işlem yapılamadı',
  id: 'Tidak berhasil',
  no: 'Det gikk ikke',
  th: 'ทำรายการไม่สำเร็จ',
  vi: 'Không thực hiện được',
};
