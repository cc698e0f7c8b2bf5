/*
 * Supplies the French wording for adding features to an app's page and for the widgets those
 * features bring. The ui group tells the user whether the page changed, features gives each
 * addition its name, and the later groups carry the widget texts. The annotation ties the nesting
 * to the English texts, while the type-only import leaves no trace at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'La page de l’app est introuvable, rien n’a été modifié.',
    diffSummaryNotKept:
      'La nouvelle page n’a pas pu être enregistrée sur cet appareil, rien n’a été modifié.',
    customTitle: 'Votre souhait',
    diffSummarySuccess: 'Ajouté\u00a0: {features}',
    copyFailed: 'La copie a échoué',
  },
  features: {
    holiday: 'Compte à rebours des fêtes',
    chart: 'Graphique de tendance',
    export: 'Export et sauvegarde',
    style: 'Look moderne',
    quick: 'Actions rapides',
    ai: 'Assistant IA',
    validation: 'Protection contre le double appui',
    custom: 'Votre souhait',
  },
  holiday: {
    headerTitle: 'Compte à rebours des fêtes',
    aiBadge: 'Nouveau',
    calcBtn: 'Compter les jours',
    countdownLabel: 'Encore',
    copyPlanBtn: 'Copier un plan',
    askAiBtn: 'Demander à l’assistant',
    defaultTip: 'Choisissez une fête pour voir combien de temps il reste.',
    tipNational: 'Un long congé\u00a0: réservez train et hôtel assez tôt.',
    tipOther: 'Il reste du temps pour prévoir quelque chose de bien.',
    toastUpdated: 'Encore ',
    planText:
      'Plan pour la fête\n• Deux semaines avant\u00a0: réserver billets et hébergement\n• La veille\u00a0: faire la valise et regarder la météo\n• Le jour même\u00a0: partir tôt',
    toastCopied: 'Plan copié',
    askPrompt:
      'Aide-moi à préparer la prochaine fête\u00a0: où aller, quoi réserver, quoi emporter.',
    national: 'Fête nationale chinoise',
    mid_autumn: 'Fête de la mi-automne',
    new_year: 'Nouvel An',
    spring: 'Nouvel An chinois',
  },
  charts: {
    days: 'Lun,Mar,Mer,Jeu,Ven,Sam,Dim',
    title: 'Tendance de la semaine',
    badge: 'Exemple',
    subtitle: 'Par rapport à la semaine dernière',
    healthLabel: 'chiffres d’exemple',
  },
  export: {
    title: 'Export et sauvegarde',
    btnText: 'Copier en CSV',
    toastText: 'Copié. Collez-le dans un tableur.',
    emptyText: 'Il n’y a encore rien à exporter',
  },
  style: {
    title: 'Look moderne',
    subtitle: 'Cartes plus douces, boutons plus fluides',
    badge: 'Activé',
  },
  actions: {
    title: 'Actions rapides',
    fillBtn: 'Insérer un exemple',
    resetBtn: 'Vider les champs',
    fillToast: 'Exemple inséré',
    resetToast: 'Champs vidés',
    samplePrefix: 'Exemple ',
  },
  ai: {
    title: 'Assistant IA',
    badge: 'IA',
    desc: 'Demandez des conseils, des idées ou une explication.',
    btnText: 'Demander à l’assistant',
    aiPromptTemplate: 'Donne-moi trois conseils pour mieux profiter de «\u00a0{appName}\u00a0».',
  },
  validation: { desc: 'Chaque bouton ne réagit qu’une fois, rien n’est envoyé en double.' },
};
