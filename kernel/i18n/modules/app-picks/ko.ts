/*
 * Holds the Korean wording for app recommendations: headings, summary lines, tags and the reasons
 * given for a pick. It is plain data, keyed like the English table that supplies its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * In the {app} texts the particle 과 attaches to the fixed noun 앱, so a name fits whether it ends
 * in a vowel or a consonant.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: '스마트 추천',
    searchMatch: '최근 검색',
    frequentlyUsed: '자주 사용',
    myCreation: '내 창작물',
    defaultSubtitle: '추천 마이크로앱',
  },
  featuredDefault: '추천 앱, 바로 쓸 수 있어요',
  hotFeatured: '이것도 살펴보세요',
  promptSummary: '요청을 바탕으로 골랐어요:',
  searchSummary: '최근 검색을 바탕으로 골랐어요:',
  recentsSummary: '자주 쓰는 앱을 바탕으로 골랐어요:',
  featuredSummary: '바로 열어 볼 만한 앱이에요:',
  empty: '맞는 앱을 찾지 못했어요. 무엇을 하고 싶은지 알려 주시면 다시 찾아볼게요.',
  header: '추천 앱',
  basisLabel: '추천 이유',
  featureLabel: '하는 일',
  tagActive: '열려 있는 앱',
  tagSearch: '최근 검색',
  tagRecents: '최근 사용',
  instantTip: '카드를 누르면 앱이 바로 열려요.',
  intentReason: '요청하신 ‘{word}’에 맞아요',
  activeSynergyReason: '‘{app}’ 앱과 잘 어울려요',
  activeDomainReason: '열려 있는 앱처럼 ‘{area}’ 분야예요',
  searchRecallReason: '‘{word}’ 검색을 하셨어요',
  domainHabitReason: '‘{area}’ 앱을 자주 쓰세요',
  domainSceneReason: '쓰시는 ‘{area}’ 앱과 잘 맞아요',
  activeSynergySummary: '‘{app}’ 앱과 잘 어울려요:',
};
