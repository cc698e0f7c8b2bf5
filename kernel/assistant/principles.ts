/*
 * Turns the home texts it is given into three numbered principles. Ids, numbers and order are
 * fixed here, while titles and bodies come from the texts.
 */
import type { HomeTexts } from '@/kernel/i18n/english/home';

/** What the app stands for, in three steps. */
export interface HomePrinciple {
  id: string;
  num: string;
  title: string;
  body: string;
}

export function homePrinciples(home: HomeTexts): HomePrinciple[] {
  return [
    { id: 'speak', num: '01', title: home.principleSpeak, body: home.principleSpeakBody },
    { id: 'show', num: '02', title: home.principleShow, body: home.principleShowBody },
    { id: 'evolve', num: '03', title: home.principleEvolve, body: home.principleEvolveBody },
  ];
}
