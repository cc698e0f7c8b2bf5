/*
 * Supplies the Portuguese wording for app recommendations, covering the section headings, the
 * basis of a selection and the reason for a single app. Its type comes from the English table,
 * which is imported as a type and leaves no run-time dependency.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Keep {word}, {app} and {area} spelled as they are; they are slots, not words to translate. With
 * area set to música, domainHabitReason reads: Você usa muito apps de “música”.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Em destaque',
    searchMatch: 'Busca recente',
    frequentlyUsed: 'Mais usado',
    myCreation: 'Minha criação',
    defaultSubtitle: 'MicroApp em destaque',
  },
  featuredDefault: 'Em destaque e pronto para usar',
  hotFeatured: 'Também vale conhecer',
  promptSummary: 'Escolhidos a partir do seu pedido:',
  searchSummary: 'Com base nas suas pesquisas recentes:',
  recentsSummary: 'Com base nos apps que você mais usa:',
  featuredSummary: 'Apps que valem a pena, prontos para abrir:',
  empty: 'Não encontrei um app para isso. Diga o que você quer fazer e eu procuro de novo.',
  header: 'Apps para você',
  basisLabel: 'Por quê',
  featureLabel: 'O que faz',
  tagActive: 'app aberto',
  tagSearch: 'suas pesquisas',
  tagRecents: 'apps recentes',
  instantTip: 'Toque em um cartão para abrir o app na hora.',
  intentReason: 'Combina com “{word}” no seu pedido',
  activeSynergyReason: 'Funciona bem com {app}',
  activeDomainReason: 'Mais sobre “{area}”, como o app aberto',
  searchRecallReason: 'Você pesquisou “{word}”',
  domainHabitReason: 'Você usa muito apps de “{area}”',
  domainSceneReason: 'Completa seus apps de “{area}”',
  activeSynergySummary: 'Estes combinam com {app}:',
};
