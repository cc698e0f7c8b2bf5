/*
 * Provides Hindi labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Several labels are the English words written in Devanagari, such as those for lighthouse,
 * greenhouse and neon, while train adds the night that its key leaves out.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'जगह',
    nature: 'प्रकृति',
    sound: 'ध्वनि',
    craft: 'शिल्प',
    light: 'रोशनी',
    game: 'खेल',
  },
  elementsA: {
    lighthouse: 'लाइटहाउस',
    train: 'रात की ट्रेन',
    teahouse: 'चाय घर',
    beehive: 'छत्ता',
    orchestra: 'ऑर्केस्ट्रा',
    greenhouse: 'ग्रीनहाउस',
    library: 'पुस्तकालय',
    tide: 'भाटा',
  },
  elementsB: {
    origami: 'ओरिगामी',
    neon: 'नियॉन',
    jazz: 'जैज़',
    moss: 'काई',
    chess: 'शतरंज',
    stamps: 'डाक टिकट',
    clockwork: 'घड़ी',
    fog: 'कोहरा',
  },
};
