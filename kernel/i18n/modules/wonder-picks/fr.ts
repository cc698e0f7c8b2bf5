/*
 * Holds the French wording of the wonder picks, with keys taken from the English texts through a
 * type-only import that leaves no runtime dependency on them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Sélection',
  signature: {
    title: 'Une signature sonore',
    body: 'Deux secondes qui ouvrent chacune de vos créations',
    prompt:
      'Crée-moi une signature sonore de deux secondes pour mes créations\u00a0: un motif, un souffle, discret et facile à reconnaître.',
  },
  threeframe: {
    title: 'Votre phrase fétiche en trois cases',
    body: 'Ce que vous dites toujours est déjà une histoire',
    prompt:
      'Prends une phrase que je dis tout le temps et dessine-la en trois cases\u00a0: avant, l’instant même et le silence après.',
  },
  dossier: {
    title: 'Un dossier pour une longue question',
    body: 'Une ligne quand elle revient, sans hâte de conclure',
    prompt:
      'Ouvre un dossier sur une question qui me revient\u00a0: la question, trois certitudes, deux doutes, et la conclusion laissée vide.',
  },
  collision: {
    title: 'Direction d’orchestre × consensus distribué',
    body: 'La tolérance aux pannes byzantines en mouvements polyphoniques',
    prompt: 'Écris un essai qui applique la direction d’orchestre aux réseaux distribués.',
  },
};
