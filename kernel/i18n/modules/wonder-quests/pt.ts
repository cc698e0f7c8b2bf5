/*
 * Supplies the Portuguese wonder quests as static text shaped by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Commands and possessives follow "você": "Desenhe", "insinue", "suas plantas", "lembra você".
 * Mixing in "tu" forms would break the tone across the set. In the moon description "ela" refers
 * to "a lua" from the title, so reword those two together.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Imagem',
    title: 'Uma porta para o ratinho',
    description: 'Desenhe a menor porta da cidade e insinue quem mora atrás dela',
  },
  kettle: {
    badge: 'Música',
    title: 'Abertura da chaleira',
    description: 'Trinta segundos de música que começam com uma chaleira fervendo',
  },
  sock: {
    badge: 'Vídeo',
    title: 'Para onde vão as meias',
    description: 'Um filme de dez segundos sobre a grande aventura de uma meia perdida',
  },
  bus: {
    badge: 'Quadrinhos',
    title: 'O herói do ônibus nove',
    description: 'Quatro quadros sobre alguém que salva a manhã com uma passagem sobrando',
  },
  moon: {
    badge: 'Texto',
    title: 'Uma carta para a lua',
    description: 'Cinco linhas sobre o que ela perdeu aqui embaixo ultimamente',
  },
  plant: {
    badge: 'App',
    title: 'Um rádio para plantas',
    description: 'Um pequeno app que cumprimenta suas plantas e lembra você de regar',
  },
};
