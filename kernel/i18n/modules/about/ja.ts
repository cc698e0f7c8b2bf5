/*
 * Japanese texts of the about page, in the polite です/ます style, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody sends people to "this settings page" to erase local data, so it belongs inside the
 * settings.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'アプリについて',
  versionLabel: 'バージョン',
  versionCopied: 'バージョンをコピーしました',
  updateLabel: 'アップデートがあります',
  updateHint: '新しいバージョンはストアで確認できます',
  infoTitle: '知っておきたいこと',
  infoCaption: 'このアプリとデータについて',
  openHint: '読む',
  editionTitle: 'このバージョンについて',
  editionBody:
    'スマートフォン向けの Orvanta です。新機能はアップデートで届きます。順番に公開されるものもあるため、友だちの画面とは少し違うことがあります。',
  dataTitle: 'データについて',
  dataBody:
    '検索履歴、下書き、最近開いたアプリはこの端末に保存されます。作品、メモ、クレジットはアカウントのもので、どこでログインしても使えます。端末に保存された内容は、この設定から消去できます。',
};
