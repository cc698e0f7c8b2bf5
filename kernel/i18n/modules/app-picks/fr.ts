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
  promptSummary: 'Choisies d’après votre demande :',
  searchSummary: 'D’après vos dernières recherches :',
  recentsSummary: 'D’après les apps que vous utilisez le plus :',
  featuredSummary: 'Des apps à essayer, prêtes à ouvrir :',
  empty:
    'Je n’ai trouvé aucune app pour cela. Dites-moi ce que vous voulez faire et je chercherai encore.',
  header: 'Des apps pour vous',
  basisLabel: 'Pourquoi',
  featureLabel: 'Ce qu’elle fait',
  tagActive: 'app ouverte',
  tagSearch: 'vos recherches',
  tagRecents: 'apps récentes',
  instantTip: 'Touchez une carte pour ouvrir l’app tout de suite.',
  intentReason: 'Correspond à « {word} » dans votre demande',
  activeSynergyReason: 'Va bien avec {app}',
  activeDomainReason: 'Autour de « {area} », comme l’app ouverte',
  searchRecallReason: 'Vous avez cherché « {word} »',
  domainHabitReason: 'Vous utilisez souvent des apps « {area} »',
  domainSceneReason: 'Complète vos apps « {area} »',
  activeSynergySummary: 'Elles vont bien avec {app} :',
};
