/*
 * Stores the Italian wonder quests, each pairing a one-word badge for the medium with a title and
 * a task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * "si è persa" in the moon description is feminine to agree with "luna", so a new title noun may
 * force a new ending. The kettle whistles here ("fischia") where the English one boils; both give
 * the music its opening sound.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Immagine',
    title: 'Una porta per il topo',
    description: 'Disegna la porta più piccola della città e fai intuire chi ci vive dietro',
  },
  kettle: {
    badge: 'Musica',
    title: 'Ouverture per bollitore',
    description: 'Trenta secondi di musica che iniziano con un bollitore che fischia',
  },
  sock: {
    badge: 'Video',
    title: 'Dove vanno i calzini',
    description: 'Un film di dieci secondi sulla grande avventura di un calzino perduto',
  },
  bus: {
    badge: 'Fumetto',
    title: 'L’eroe del bus nove',
    description: 'Quattro vignette su chi salva la mattina con un biglietto in più',
  },
  moon: {
    badge: 'Testo',
    title: 'Una lettera alla luna',
    description: 'Cinque righe su che cosa si è persa quaggiù di recente',
  },
  plant: {
    badge: 'App',
    title: 'Una radio per le piante',
    description: 'Una piccola app che saluta le tue piante e ti ricorda di annaffiarle',
  },
};
