/*
 * Hindi tag labels and titles for the explore cards, typed after the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Only the right-hand side is Hindi; the keys remain the English identifiers. The type-only import
 * means these texts load without the English ones.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'चुनिंदा',
    app: 'ऐप',
    music: 'संगीत',
    theater: 'सीरीज़',
    art: 'डिजिटल आर्ट',
    agent: 'असिस्टेंट',
    insight: 'ब्रीफ़',
  },
  titles: {
    'morning-piano': 'सुबह का पियानो',
    'market-drums': 'बाज़ार के ढोल',
    'paper-boat': 'कागज़ की नाव',
    'glass-garden': 'काँच का बगीचा',
    'night-market': 'रात के बाज़ार का पोस्टर',
    'trip-planner': 'यात्रा प्लानर',
    'patient-tutor': 'धैर्यवान शिक्षक',
    'kitchen-coach': 'किचन कोच',
    'morning-light': 'दिन की शुरुआत रोशनी से',
    'better-notes': 'याद रहने वाले नोट',
    'short-breaks': 'छोटे ब्रेक, साफ़ दिमाग',
  },
};
