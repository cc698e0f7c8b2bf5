/*
 * German texts for eight small app ideas, each made of a title, a one-line teaser and a request to
 * have the app built. The object is plain data, and its shape comes from the English texts through
 * a type that is erased when the code is compiled.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Two voices meet in each idea. Titles and teasers speak to the reader with du (Deine eigenen
 * Sternbilder), while prompts are worded as the reader's own request, so they use ich and meine.
 * Keep that switch when editing, or the request stops making sense as something the reader says.
 * Quoted speech uses the German pair „ and “, which needs no escaping inside single-quoted
 * strings.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Garten der guten Nachrichten',
    desc: 'Aus allem Guten wird eine Blume',
    prompt:
      'Bau eine kleine Web-App: Ich trage jeden Tag etwas Gutes ein, und es wächst als Blume in einem Garten.',
  },
  dinner: {
    title: 'Abendessen-Würfel',
    desc: 'Nie wieder „Was essen wir?“',
    prompt:
      'Bau eine kleine Web-App mit drei Würfeln für Gericht, Beilage und Gewürz. Ein Fingertipp würfelt das Abendessen.',
  },
  tea: {
    title: 'Teeuhr mit Manieren',
    desc: 'Sie summt, statt zu piepen',
    prompt: 'Bau einen Timer für fünf Teesorten, der mit einer sanften Melodie endet.',
  },
  stars: {
    title: 'Deine eigenen Sternbilder',
    desc: 'Verbinde Sterne und gib ihnen Namen',
    prompt:
      'Bau eine kleine Web-App mit Nachthimmel: Ich verbinde Sterne zu einer Figur, gebe ihr einen Namen, und sie bleibt.',
  },
  plants: {
    title: 'Pflanzen-Dolmetscher',
    desc: 'Dein Farn hat etwas zu sagen',
    prompt:
      'Bau eine kleine Web-App für meine Zimmerpflanzen: Jede sagt mir in eigenen Worten, wann sie Wasser will.',
  },
  excuses: {
    title: 'Höfliche Ausreden',
    desc: 'Harmlos, absurd, gut erzogen',
    prompt:
      'Bau eine kleine Web-App, die bei jedem Fingertipp eine harmlose, absurde und höfliche Ausrede erfindet.',
  },
  piano: {
    title: 'Regenklavier',
    desc: 'Jeder Tropfen ein Ton',
    prompt:
      'Bau eine kleine Web-App, in der Regentropfen fallen, und jeder, den ich antippe, spielt einen Ton.',
  },
  stones: {
    title: 'Taschensteine',
    desc: 'Sortier deine Sorgen nach Gewicht',
    prompt:
      'Bau eine kleine Web-App: Ich schreibe Sorgen auf Steine, sortiere sie nach Gewicht und lasse einen los.',
  },
};
