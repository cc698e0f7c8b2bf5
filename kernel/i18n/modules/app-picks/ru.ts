/*
 * Supplies the Russian wording for app recommendations: labels, summaries, tags and reasons for a
 * pick. It contains data with no logic, and takes its shape from the English table through a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * All three slots, {word}, {app} and {area}, sit inside guillemets. That lets an inserted name
 * keep its base form where Russian grammar would otherwise call for a case ending, as after «с» in
 * activeSynergyReason. Removing the quotes would make those sentences read as ungrammatical.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Рекомендуемое',
    searchMatch: 'Недавний поиск',
    frequentlyUsed: 'Часто используемое',
    myCreation: 'Моё творение',
    defaultSubtitle: 'Избранное микроприложение',
  },
  featuredDefault: 'Рекомендуем, можно сразу открыть',
  hotFeatured: 'Тоже стоит внимания',
  promptSummary: 'Подобрано по вашему запросу:',
  searchSummary: 'По вашим недавним запросам в поиске:',
  recentsSummary: 'По приложениям, которыми вы часто пользуетесь:',
  featuredSummary: 'Стоит попробовать, можно сразу открыть:',
  empty: 'Подходящего приложения не нашлось. Скажите, что хотите сделать, и я поищу ещё.',
  header: 'Приложения для вас',
  basisLabel: 'Почему',
  featureLabel: 'Что умеет',
  tagActive: 'открытое приложение',
  tagSearch: 'ваш поиск',
  tagRecents: 'недавние приложения',
  instantTip: 'Нажмите на карточку, чтобы сразу открыть приложение.',
  intentReason: 'Подходит к «{word}» в вашем запросе',
  activeSynergyReason: 'Хорошо сочетается с «{app}»',
  activeDomainReason: 'Ещё о теме «{area}», как открытое приложение',
  searchRecallReason: 'Вы искали «{word}»',
  domainHabitReason: 'Вы часто пользуетесь приложениями «{area}»',
  domainSceneReason: 'Дополняет ваши приложения «{area}»',
  activeSynergySummary: 'Хорошо сочетаются с «{app}»:',
};
