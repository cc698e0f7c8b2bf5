/*
 * Japanese wording for deleting local data and resetting settings. Counts and lists arrive through
 * the function entries, and the rest is constant text typed from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'この端末のデータ',
  cacheDesc: '最近開いたアプリと、非表示にした作品',
  // The counter 件 follows any number unchanged, so 1 and 8 use one template.
  recents: (count) => `最近開いたアプリ ${count} 件`,
  hides: (count) => `非表示の作品 ${count} 件`,
  nothing: '削除するものはありません',
  working: '削除しています…',
  cacheConfirm: '最近開いたアプリの履歴が消え、非表示にした作品が「見つける」にまた表示されます。',
  cleared: (list) => `削除しました：${list}`,
  returning: (list) => `次の起動時に戻るもの：${list}`,
  terms: '最近の検索を削除',
  termsDesc: '各リストで最近検索した言葉',
  termsConfirm: '各リストの検索履歴が消えます。アプリ全体の検索履歴は残ります。',
  again: 'もう一度削除',
  traces: 'いいねと既読マークを削除',
  tracesDesc: '「ワンダー」のいいねとフォロー、お知らせの既読マーク',
  tracesConfirm: '「ワンダー」のいいねとフォローが消え、お知らせが未読に戻ることがあります。',
  receipts: '注文番号と受付番号を削除',
  receiptsDesc: '購入やご意見について問い合わせるときの番号',
  receiptsConfirm: '購入やご意見について問い合わせるときに、番号を伝えられなくなります。',
  resetScope: (count) => `変更した設定 ${count} 件`,
  resetNothing: 'すべて初期設定のままです',
  resetWorking: 'リセットしています…',
  resetConfirm: 'アカウントと作品はそのまま残ります。',
  resetList: (list) => `初期設定に戻すもの：${list}`,
  // Word order differs between the branches: (3, 2) opens with the 3 deleted, (0, 2) says first
  // that the deletion is temporary.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `最近の検索を ${cleared} 件削除しました。${returning} 件は次の起動時に戻ります`
      : `いったん削除しましたが、最近の検索 ${returning} 件は次の起動時に戻ります`,
  // A zero cleared count is never shown.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `最近の検索を ${cleared} 件削除しました。${left} 件残っているので、もう一度削除してください`
      : `最近の検索が ${left} 件残っています。もう一度削除してください`,
};
