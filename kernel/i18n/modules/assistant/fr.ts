/*
 * Carries the French assistant texts in a single typed object. Two registers live side by side:
 * the chat.prompt strings address the assistant as tu, while the interface strings address the
 * user as vous. A string moved from one group to the other needs its verbs and pronouns changed as
 * well. The object is tied to the English definition at compile time alone, since both imports are
 * types.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Tu es l’assistant d’Orvanta, une app où l’on discute, où l’on crée des images, de la musique, des vidéos et de petites apps, et où l’on garde ses notes et ses tâches. Sois chaleureux, clair et bref, et réponds dans la langue de l’utilisateur.',
      thread: {
        chat: 'Réponds aux questions et aide à planifier et à créer. Si une demande n’est pas claire, pose une seule question courte.',
        improve:
          'Ce fil sert à améliorer Orvanta. Fais de chaque souhait une proposition claire avec ses prochaines étapes, et n’affirme jamais qu’un changement a déjà été fait.',
        notifs:
          'Ce fil concerne les notifications et les rappels. Explique ce qu’ils signifient et ce qu’il faut faire ensuite.',
        swarm:
          'Examine la question sous plusieurs angles, chacun au nom de son expert, et termine par une recommandation commune.',
      },
      blocks:
        'Écris en Markdown. Quand des boutons ou des cartes aident plus que des mots, réponds uniquement avec ce JSON, sans bloc de code et avec les seuls blocs utiles. Ne cite une app que si son id t’a été donné\u00a0:',
    },
    resendNotice:
      'Ce message attend encore une réponse. Appuyez sur « Réessayer » pour le renvoyer.',
  },
  conversation: {
    title: 'Discussion',
    pickTitle: 'Discussion introuvable',
    pickBody:
      'Ce lien ne mène à aucune discussion connue. Toutes vos discussions sont dans l’assistant.',
    pickAction: 'Ouvrir l’assistant',
    pickActionReading: 'Ouvrir l’assistant avec toutes vos discussions',
  },
  send: {
    stillReplying: 'Un instant, une réponse est en cours d’écriture',
    warmingUp: 'L’assistant se prépare, réessayez dans un instant',
  },
  sections: {
    railLabel: 'Discussions et outils',
    label: { history: 'Historique', feedback: 'Avis', more: 'Plus' },
  },
  historySection: {
    listA11y: 'Vos discussions passées',
    blankTitle: 'Aucune discussion',
    blankBody: 'Envoyez un message et vous le retrouverez ici.',
    backLabel: 'Toutes les discussions',
    detailA11y: 'Cette discussion en entier',
  },
  moreSection: {
    prefsTitle: 'Préférences',
    fabLabel: 'Bouton de l’assistant',
    fabHint: 'Garde l’assistant à portée de main sur chaque écran',
    hapticLabel: 'Vibrations',
    hapticHint: 'Une légère vibration quand vous appuyez',
    aboutTitle: 'À propos de l’assistant',
    aboutBody: [
      'L’assistant peut se tromper. Vérifiez ce qui compte.',
      'Vos discussions ne sont conservées que pour votre compte.',
    ],
  },
};
