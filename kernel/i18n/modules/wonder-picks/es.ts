/*
 * Supplies the Spanish wording for the wonder picks: one kicker, then four ideas that each pair a
 * title and body with a ready-written prompt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Title and body speak to the reader ("Tu frase", "creación tuya"), while the prompt is in the
 * reader's own voice ("mis creaciones", "digo siempre"). Keep that switch when rewording, or the
 * request stops reading as theirs.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Selección',
  signature: {
    title: 'Una firma sonora',
    body: 'Dos segundos que abren cada creación tuya',
    prompt:
      'Hazme una firma sonora de dos segundos para mis creaciones: un motivo, una respiración, discreta y fácil de reconocer.',
  },
  threeframe: {
    title: 'Tu frase en tres viñetas',
    body: 'Lo que siempre dices ya es una historia',
    prompt:
      'Toma una frase que digo siempre y dibújala en tres viñetas: antes de decirla, el momento justo y el silencio después.',
  },
  dossier: {
    title: 'Un dosier para una gran pregunta',
    body: 'Una línea cuando vuelva, sin prisa por concluir',
    prompt:
      'Abre un dosier sobre una pregunta a la que siempre vuelvo: la pregunta, tres certezas, dos dudas y la conclusión en blanco.',
  },
  collision: {
    title: 'Dirección de orquesta × consenso distribuido',
    body: 'La tolerancia a fallos bizantinos en movimientos polifónicos',
    prompt: 'Escribe un ensayo que aplique la dirección de orquesta a las redes distribuidas.',
  },
};
