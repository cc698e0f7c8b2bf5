/*
 * Traditional Chinese wording for clearing local data and resetting settings. Functions insert
 * counts or lists, constants hold the rest, and the English definition supplies the types.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: '此裝置上的資料',
  cacheDesc: '最近開啟的應用程式和你隱藏的作品',
  // The measure word 個 suits any count and nouns have no plural, so no branch is needed.
  recents: (count) => `${count} 個最近開啟的應用程式`,
  hides: (count) => `${count} 個隱藏的作品`,
  nothing: '沒有可清除的內容',
  working: '正在清除…',
  cacheConfirm: '最近開啟的應用程式會被清空，隱藏的作品會重新出現在「探索」裡。',
  cleared: (list) => `已清除：${list}`,
  returning: (list) => `下次啟動時會恢復：${list}`,
  terms: '清除最近搜尋',
  termsDesc: '你在各個清單裡搜尋過的詞',
  termsConfirm: '各個清單裡的搜尋紀錄會被清空，全域搜尋的歷史會保留。',
  again: '再次清除',
  traces: '清除按讚和已讀標記',
  tracesDesc: '「奇想」裡的按讚和追蹤，以及已讀的提醒',
  tracesConfirm: '「奇想」裡的按讚和追蹤會被清除，提醒可能重新顯示為未讀。',
  receipts: '清除訂單編號和意見編號',
  receiptsDesc: '詢問訂單或意見時要用到的編號',
  receiptsConfirm: '清除後，詢問訂單或意見時就無法再提供這些編號。',
  resetScope: (count) => `${count} 項已變更的設定`,
  resetNothing: '所有設定皆為預設值',
  resetWorking: '正在重設…',
  resetConfirm: '你的帳號和作品不受影響。',
  resetList: (list) => `恢復預設值：${list}`,
  // (3, 2) states both counts, while (0, 2) says the clearing is temporary and gives the 2
  // returning.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `已清除 ${cleared} 筆最近搜尋，另有 ${returning} 筆下次啟動時會恢復`
      : `最近搜尋暫時已清除，但 ${returning} 筆會在下次啟動時恢復`,
  // A zero cleared count is skipped, leaving only the remainder.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `已清除 ${cleared} 筆最近搜尋，還剩 ${left} 筆，請再次清除`
      : `還有 ${left} 筆最近搜尋未清除，請再次清除`,
};
