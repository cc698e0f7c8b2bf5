/*
 * Supplies the French wording for the sixteen activities, in the same nested shape as the English
 * constant it takes its type from. The imports exist only for the type checker and leave nothing
 * behind in the emitted JavaScript, so the object stands alone at run time. A lookup that works by
 * item id, field and slice index on the English object finds the matching French string at the
 * same path: items, 'food-scan', slices, 0, title gives "Tomato soup" there and "Soupe de tomate"
 * here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Labo de jeux',
  sub: 'De petites choses à essayer quand on a une minute',
  hot: 'TOP',
  relax: 'DÉTENTE',
  items: {
    'cat-battle': {
      title: 'Cartes de chats',
      body: 'Faites muter le vôtre jusqu’au trône',
      cta: 'Jouer',
      seed: 'Dessine une carte à collectionner d’un chat héros.',
      slices: [
        {
          title: 'Capitaine Moustache',
          text: 'Dort à chaque combat et gagne quand même',
        },
        {
          title: 'Patte Laser',
          text: 'Poursuit son propre point rouge',
        },
        {
          title: 'Baron Peluche',
          text: 'Couvre ses ennemis de poils',
        },
      ],
    },
    'wooden-fish': {
      title: 'Poisson de bois',
      body: 'Toquer, respirer, lâcher prise',
      cta: 'Toquer',
      seed: 'Compose une boucle apaisante avec un poisson de bois.',
      slices: [
        {
          title: 'Un souci de moins',
          text: 'Un coup pour ce qui peut attendre',
        },
        {
          title: 'Une minute calme',
          text: 'Rien à faire, personne à être',
        },
        {
          title: 'Petit merci',
          text: 'Un coup pour quelqu’un de gentil aujourd’hui',
        },
      ],
    },
    'dream-parser': {
      title: 'Lecteur de rêves',
      body: 'De quoi parlait ce rêve\u00a0?',
      cta: 'Lire',
      seed: 'Dessine une courte BD sur un rêve.',
      slices: [
        {
          title: 'Voler',
          text: 'Quelque chose pèse moins qu’avant',
        },
        {
          title: 'Un escalier sans fin',
          text: 'Vous voulez arriver trop tôt',
        },
        {
          title: 'Une clé perdue',
          text: 'Vous avez la réponse, sans y croire encore',
        },
      ],
    },
    'meteor-shower': {
      title: 'Étoiles filantes',
      body: 'Faites un vœu',
      cta: 'Regarder',
      seed: 'Fais un court film d’une nuit d’étoiles filantes.',
      slices: [
        {
          title: 'La première',
          text: 'Souhaitez ce que vous pouvez commencer demain',
        },
        {
          title: 'Deux à la fois',
          text: 'Un vœu pour vous, un pour quelqu’un d’autre',
        },
        {
          title: 'La lente',
          text: 'Prenez votre temps. Elle attend.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Une carte pour aujourd’hui',
      cta: 'Tirer',
      seed: 'Écris une courte lecture d’une carte de tarot.',
      slices: [
        {
          title: 'La Lampe',
          text: 'Quelqu’un a besoin de ce que vous savez déjà',
        },
        {
          title: 'Le Pont',
          text: 'Dites le premier mot',
        },
        {
          title: 'Le Jardin',
          text: 'Il pousse quand on cesse de tirer',
        },
      ],
    },
    'food-scan': {
      title: 'Scan gourmand',
      body: 'Goûtez un plat des yeux',
      cta: 'Goûter',
      seed: 'Écris une fiche recette pour un plat.',
      slices: [
        {
          title: 'Soupe de tomate',
          text: 'Soleil, fumée, un peu de miel',
        },
        {
          title: 'Aubergine au miso',
          text: 'Sel, caramel, terre chaude',
        },
        {
          title: 'Gâteau au citron',
          text: 'Vif, moelleux, beurré',
        },
      ],
    },
    'price-agent': {
      title: 'Bon prix',
      body: 'Apprenez à repérer une bonne affaire',
      cta: 'Chercher',
      seed: 'Aide-moi à trouver un prix juste, étape par étape.',
      slices: [
        {
          title: 'Chaussures de course',
          text: 'Le modèle de l’an dernier coûte souvent moins',
        },
        {
          title: 'Un vélo d’occasion',
          text: 'Demandez la dernière réparation',
        },
        {
          title: 'Un casque audio',
          text: 'Attendez la sortie du prochain',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Donjon pixel',
      body: 'Une courte aventure',
      cta: 'Lancer le dé',
      seed: 'Dessine une salle de donjon en pixel art.',
      slices: [
        {
          title: 'La Porte de mousse',
          text: 'Un troll veut entendre une énigme',
        },
        {
          title: 'La Salle engloutie',
          text: 'Quelque chose fredonne sous l’eau',
        },
        {
          title: 'Le Dragon de papier',
          text: 'Il ne craint que la pluie',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Casse-paradoxe',
      body: 'Pensez jusqu’à ce que ça craque',
      cta: 'Casser',
      seed: 'Écris un court essai qui démonte un paradoxe.',
      slices: [
        {
          title: 'Le bateau',
          text: 'Toutes les planches sont neuves. Même bateau\u00a0?',
        },
        {
          title: 'Le menteur',
          text: '«\u00a0Je mens en ce moment.\u00a0» Est-ce vrai\u00a0?',
        },
        {
          title: 'Le tas',
          text: 'Quel grain fait un tas de sable\u00a0?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyber débatteur',
      body: 'Toujours de l’autre côté',
      cta: 'Débattre',
      seed: 'Prends le camp opposé et débats avec moi, un point à la fois.',
      slices: [
        {
          title: 'L’ananas sur la pizza',
          text: 'Le sucré va avec le salé',
        },
        {
          title: 'Se lever tôt',
          text: 'Les meilleures idées viennent après minuit',
        },
        {
          title: 'Les livres en papier',
          text: 'Aucun écran ne sent aussi bon',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Icônes unies',
      body: 'Dire plus avec moins',
      cta: 'Dessiner',
      seed: 'Dessine une icône simple d’une seule couleur.',
      slices: [
        {
          title: 'Un renard endormi',
          text: 'Trois courbes suffisent',
        },
        {
          title: 'Un phare',
          text: 'Laissez la lumière vide',
        },
        {
          title: 'Un avion en papier',
          text: 'Rien que les plis',
        },
      ],
    },
    'time-machine': {
      title: 'Voyage dans le temps',
      body: 'Parlez à une autre année',
      cta: 'Partir',
      seed: 'Joue un guide aimable d’une autre époque et réponds à mes questions.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Un boulanger au premier jour de l’Expo',
        },
        {
          title: 'L’an 2100',
          text: 'Une jardinière sur le toit d’une ville',
        },
        {
          title: 'Égypte antique',
          text: 'Un scribe, de l’encre sur le nez',
        },
      ],
    },
    'dream-director': {
      title: 'Réalisateur de rêves',
      body: 'Un rêve en quatre plans',
      cta: 'Tourner',
      seed: 'Fais un court film en quatre plans.',
      slices: [
        {
          title: 'Le dernier train',
          text: 'Sièges vides, un ballon rouge',
        },
        {
          title: 'Neige en juin',
          text: 'Seul un enfant lève les yeux',
        },
        {
          title: 'La maison à l’envers',
          text: 'Elle verse le thé au plafond',
        },
      ],
    },
    'retro-rpg': {
      title: 'Héros rétro',
      body: 'Qui seriez-vous\u00a0?',
      cta: 'Choisir',
      seed: 'Dessine un héros pour un vieux jeu de rôle.',
      slices: [
        {
          title: 'Le Voleur de cartes',
          text: 'Connaît tous les chemins sauf le sien',
        },
        {
          title: 'La Mage des soupes',
          text: 'Soigne à la louche',
        },
        {
          title: 'Le Chevalier discret',
          text: 'Gagne en écoutant',
        },
      ],
    },
    zen_breath: {
      title: 'Pause souffle',
      body: 'Inspirer, retenir, expirer',
      cta: 'Respirer',
      seed: 'Écris un texte calme pour accompagner la respiration.',
      slices: [
        {
          title: 'Le port',
          text: 'Eau calme, une barque',
        },
        {
          title: 'La forêt',
          text: 'La lumière entre les arbres',
        },
        {
          title: 'La première neige',
          text: 'Chaque bruit est doux',
        },
      ],
    },
    cyber_lots: {
      title: 'Bâtons de chance',
      body: 'Secouez et voyez',
      cta: 'Secouer',
      seed: 'Écris un horoscope court et bienveillant.',
      slices: [
        {
          title: 'Grande chance',
          text: 'Dites oui à la première idée folle du jour',
        },
        {
          title: 'Chance',
          text: 'Appelez la personne à qui vous venez de penser',
        },
        {
          title: 'Petite chance',
          text: 'Prenez le long chemin. Il est plus joli.',
        },
      ],
    },
  },
};
