/*
 * Supplies the Spanish wording for refused words, the community guidelines and the creator block
 * list. Static strings are used as they stand, and the three functions return complete sentences
 * or labels, so callers add no punctuation or lead-in. The reader is addressed as "tú" throughout.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The export name is the same as in the sibling locales, so code importing several of them
 * directly has to rename each one.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Tu mensaje contiene una palabra no permitida aquí',
  // The word goes in unescaped and untrimmed; an empty one would leave bare guillemets, whereas
  // blockedToast is the wording that names no word.
  blockedWithWord: (word: string) => `La palabra «${word}» no está permitida aquí`,
  guidelineFootnote: 'Lo que crees debe cumplir las normas de la comunidad',
  publishComplianceNote: 'Al publicar, aceptas las normas de la comunidad',
  communityGuidelinesTitle: 'Normas de la comunidad',
  communityGuidelinesSub: 'Para que todos se sientan a gusto aquí',
  communityGuidelinesRules: [
    { title: 'Sé amable', body: 'Nada de acoso, odio ni amenazas.' },
    {
      title: 'Cuida a los demás',
      body: 'Nada de contenido sexual, apología de la violencia ni nada que ponga en peligro a menores u otras personas.',
    },
    {
      title: 'Comparte lo que es tuyo',
      body: 'Usa solo lo que hayas creado o puedas usar. No imites a personas reales sin su permiso.',
    },
    { title: 'Sé sincero', body: 'Nada de estafas, spam ni contenido hecho para engañar.' },
    {
      title: 'Si se incumplen las normas',
      body: 'Retiramos la creación. Quien las incumpla repetidamente puede perder su cuenta.',
    },
  ],
  communityGuidelinesContactLabel: 'Preguntas o denuncias',
  contactEmailCopied: 'Correo copiado',
  copy: 'Copiar',
  copied: 'Copiado',
  communityGuidelinesIUnderstand: 'Entendido',
  creatorBlocked: 'Creador bloqueado',
  blockConfirmTitle: '¿Bloquear a este creador?',
  blockConfirmAction: 'Bloquear',
  // The sentence covers both the effect of blocking and the way back through settings, so keep
  // both halves when rewording.
  blockConfirmBody: (name: string) =>
    `Ya no verás nada de ${name}. Puedes desbloquearlo en los ajustes.`,
  creatorUnblocked: 'Creador desbloqueado',
  unblockAction: 'Desbloquear',
  blockedListTitle: 'Creadores bloqueados',
  blockedListHint: 'Consulta y desbloquea a quienes has bloqueado',
  blockedListEmpty: 'No has bloqueado a nadie',
  // Putting the number after the label avoids a counted noun; 4 gives "Bloqueados: 4".
  blockedCountSub: (count: number) => `Bloqueados: ${count}`,
};
