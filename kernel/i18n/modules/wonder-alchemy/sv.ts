/*
 * Supplies the Swedish text for five creative example cards, using the key layout of the English
 * definition, imported purely as a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * The tag names the kind of work and the prompt opens with a matching term: “Serie” goes with “En
 * seriesida”, and “Porträtt” with “Ett porträtt”. Keep the two in step, so that the label a reader
 * sees agrees with what the prompt asks for.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Porträtt',
    title: 'Fönsterljus',
    desc: 'Ett ansikte, ett fönster, inga trick',
    prompt:
      'Ett porträtt vid ett högt fönster: mjukt dagsljus från vänster, enkel mörk bakgrund, lugna ögon',
  },
  desk: {
    tag: 'Liten värld',
    title: 'En stad på skrivbordet',
    desc: 'Pappershus och en lampa till sol',
    prompt: 'En pytteliten pappersstad på ett träbord: lampan är solen och någon går hem',
  },
  rain: {
    tag: 'Film',
    title: 'Regn, mycket långsamt',
    desc: 'Ett paraply korsar gatan',
    prompt: 'En kort scen i slow motion: regn på natten, ett gult paraply korsar en tom gata',
  },
  roof: {
    tag: 'Serie',
    title: 'Natt på taket',
    desc: 'Två vänner och ett teleskop',
    prompt:
      'En seriesida: två vänner på ett tak hittar på natten en ny stjärna med ett gammalt teleskop',
  },
  teapot: {
    tag: 'Stilleben',
    title: 'En tekanna som stjärna',
    desc: 'Gamla ting i bästa ljus',
    prompt:
      'En gammal bucklig tekanna, visad som en juvel: svart botten, en kant av ljus, lite ånga',
  },
};
