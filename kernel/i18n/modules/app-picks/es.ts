/*
 * Spanish wording for suggested apps: list headings by basis, reasons for single entries, source
 * tags and the reply when no app was found.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Texts about apps use the feminine, as in Destacada and Elegidas, because app is feminine here;
 * the short label Destacado is masculine. The featuredSummary only says the apps are worth trying
 * and leaves out that they are ready to open.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Destacado',
    searchMatch: 'Búsqueda reciente',
    frequentlyUsed: 'Más usado',
    myCreation: 'Mi creación',
    defaultSubtitle: 'MicroApp destacada',
  },
  featuredDefault: 'Destacada y lista para usar',
  hotFeatured: 'También merece la pena',
  promptSummary: 'Elegidas a partir de tu petición:',
  searchSummary: 'Según tus últimas búsquedas:',
  recentsSummary: 'Según las apps que más usas:',
  featuredSummary: 'Apps que merece la pena probar:',
  empty: 'No he encontrado ninguna app para eso. Dime qué quieres hacer y vuelvo a buscar.',
  header: 'Apps para ti',
  basisLabel: 'Por qué',
  featureLabel: 'Qué hace',
  tagActive: 'app abierta',
  tagSearch: 'tus búsquedas',
  tagRecents: 'apps recientes',
  instantTip: 'Toca una tarjeta para abrir la app al momento.',
  intentReason: 'Encaja con «{word}» en tu petición',
  activeSynergyReason: 'Combina bien con {app}',
  activeDomainReason: 'Más sobre «{area}», como la app abierta',
  searchRecallReason: 'Buscaste «{word}»',
  domainHabitReason: 'Sueles usar apps de «{area}»',
  domainSceneReason: 'Complementa tus apps de «{area}»',
  activeSynergySummary: 'Combinan bien con {app}:',
};
