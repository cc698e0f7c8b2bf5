/*
 * French example requests for the assistant, grouped under prompts by kind of task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The user speaks here, so the assistant gets the "tu" imperative ("Donne-moi"), while the French
 * purchase and billing texts address the user as "vous".
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Compose une chanson douce pour ce soir.',
    visual: 'Peins un paysage paisible au lever du soleil.',
    video: 'Fais une courte vidéo de vagues sur une plage.',
    coding: 'Crée une petite app pour partager l’addition.',
    writing: 'Écris un court mot de remerciement à un ami.',
    analysis: 'Compare le télétravail et le travail au bureau.',
    options: 'Donne-moi trois options pour ce soir.',
    card: 'Montre-moi une idée pour aujourd’hui sous forme de carte.',
    miniapp: 'Suggère-moi une petite app.',
  },
};
