/*
 * French wording for suggested apps: list headings by basis, reasons for single entries, source
 * tags and the reply when nothing was found. The user is addressed as vous.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'En vedette',
    searchMatch: 'Recherche fréquente',
    frequentlyUsed: 'Fréquemment utilisé',
    myCreation: 'Ma création',
    defaultSubtitle: 'MicroApp sélectionnée',
  },
  featuredDefault: 'À la une et prête à l’emploi',
  hotFeatured: 'À découvrir aussi',
  promptSummary: 'Choisies d’après votre demande\u00a0:',
  searchSummary: 'D’après vos dernières recherches\u00a0:',
  recentsSummary: 'D’après les apps que vous utilisez le plus\u00a0:',
  featuredSummary: 'Des apps à essayer, prêtes à ouvrir\u00a0:',
  empty:
    'Je n’ai trouvé aucune app pour cela. Dites-moi ce que vous voulez faire et je chercherai encore.',
  header: 'Des apps pour vous',
  basisLabel: 'Pourquoi',
  featureLabel: 'Ce qu’elle fait',
  tagActive: 'app ouverte',
  tagSearch: 'vos recherches',
  tagRecents: 'apps récentes',
  instantTip: 'Appuyez sur une carte pour ouvrir l’app tout de suite.',
  intentReason: 'Correspond à «\u00a0{word}\u00a0» dans votre demande',
  activeSynergyReason: 'Va bien avec {app}',
  activeDomainReason: 'Autour de «\u00a0{area}\u00a0», comme l’app ouverte',
  searchRecallReason: 'Vous avez cherché «\u00a0{word}\u00a0»',
  domainHabitReason: 'Vous utilisez souvent des apps «\u00a0{area}\u00a0»',
  domainSceneReason: 'Complète vos apps «\u00a0{area}\u00a0»',
  activeSynergySummary: 'Elles vont bien avec {app}\u00a0:',
};
