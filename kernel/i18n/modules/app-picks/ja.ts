/*
 * Japanese wording for suggested apps: list headings, reasons for single entries, source tags and
 * a reply when nothing suits.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Here {app} is put in 「」 as well, unlike in the English text, which marks where the name ends in
 * a script without spaces. Summaries close with the full-width ： and need no space after it.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'おすすめ',
    searchMatch: '最近の検索',
    frequentlyUsed: 'よく使う',
    myCreation: 'マイ作品',
    defaultSubtitle: '厳選ミニアプリ',
  },
  featuredDefault: '注目のアプリ、すぐに使えます',
  hotFeatured: 'こちらもおすすめ',
  promptSummary: 'ご希望をもとに選びました：',
  searchSummary: '最近の検索をもとに選びました：',
  recentsSummary: 'よく使うアプリをもとに選びました：',
  featuredSummary: 'すぐに使えるおすすめアプリです：',
  empty: '合うアプリが見つかりませんでした。やりたいことを教えてもらえれば、もう一度探します。',
  header: 'あなたへのおすすめアプリ',
  basisLabel: 'おすすめの理由',
  featureLabel: 'できること',
  tagActive: '開いているアプリ',
  tagSearch: '最近の検索',
  tagRecents: '最近使ったアプリ',
  instantTip: 'カードをタップすると、すぐに開けます。',
  intentReason: '「{word}」というご希望に合います',
  activeSynergyReason: '「{app}」と相性がいいアプリです',
  activeDomainReason: '開いているアプリと同じ「{area}」です',
  searchRecallReason: '「{word}」を検索しました',
  domainHabitReason: '「{area}」のアプリをよく使っています',
  domainSceneReason: 'お使いの「{area}」アプリと合います',
  activeSynergySummary: '「{app}」と相性がいいアプリです：',
};
