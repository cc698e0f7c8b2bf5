/*
 * French wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table, so only the values are translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Partez d’une idée',
  selectTemplate: 'Prendre l’idée «\u00a0{name}\u00a0»',
  nameLabel: 'Nom',
  namePlaceholder: 'Minuteur à thé',
  promptLabel: 'Que doit-elle faire\u00a0?',
  promptPlaceholder: 'Un minuteur pour chaque thé, avec un gong à la fin',
  emptyPromptToast: 'Décrivez d’abord votre app',
  promptLoadedToast: 'Votre description est prête à être envoyée',
  customApp: 'Mon app',
  launchingToast: 'Ouverture de {name}…',
  createAction: 'Créer l’app pour {cost} crédits',
  studioAction: 'Ouvrir dans «\u00a0Créer\u00a0»',
  previewAction: 'Aperçu',
  hostingCostExtra: ', dont {cost} pour l’hébergement',
  insufficientCreditsToast: 'Vous avez {current} crédits. Il en faut {needed}{extra}.',
  creatingHint:
    'Votre app est en cours de création. Cela peut prendre une minute. Vous pouvez partir, elle sera créée quand même.',
  deploySuccessToast: 'Votre app est prête',
  deployFailedToast: 'Votre app n’a pas pu être créée. Un aperçu s’ouvre à la place.',
  templates: {
    focusTimer: {
      name: 'Minuteur de travail',
      prompt:
        'Un minuteur de 25 minutes de travail concentré et 5 minutes de pause, avec un gong et le nombre de sessions du jour.',
    },
    habits: {
      name: 'Habitudes',
      prompt:
        'Une liste d’habitudes quotidiennes à cocher, avec la série en cours de chacune et un calendrier du mois.',
    },
    tripMoney: {
      name: 'Frais de voyage',
      prompt:
        'Des amis en voyage notent qui a payé quoi. À la fin, on voit qui doit combien à qui.',
    },
    checklist: {
      name: 'Checklist',
      prompt:
        'Une checklist pour chaque matin qui repart de zéro chaque jour, avec de grandes cases et des bravos quand tout est fait.',
    },
    familyTree: {
      name: 'Arbre généalogique',
      prompt:
        'Un arbre généalogique avec noms, anniversaires et une courte histoire pour chaque personne, et une recherche.',
    },
    gifts: {
      name: 'Idées cadeaux',
      prompt:
        'Des idées cadeaux pour chaque personne avec prix et lien, et ce qui a déjà été offert.',
    },
  },
};
