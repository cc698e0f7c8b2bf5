/*
 * Supplies the Portuguese wording for refused words, the community guidelines and the creator
 * block list. It uses "você" and the Brazilian "compartilhe", so additions should stay in that
 * variety. The three functions insert their argument as given and return whole messages, and the
 * remaining entries are plain data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Both imports exist for this annotation alone and are erased from the emitted JavaScript.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Sua mensagem contém uma palavra não permitida aqui',
  // Agreement is with "palavra", so the sentence stays correct whatever word is quoted.
  blockedWithWord: (word: string) => `A palavra “${word}” não é permitida aqui`,
  guidelineFootnote: 'O que você cria deve seguir as diretrizes da comunidade',
  publishComplianceNote: 'Ao publicar, você concorda com as diretrizes da comunidade',
  communityGuidelinesTitle: 'Diretrizes da comunidade',
  communityGuidelinesSub: 'Para que todos se sintam bem aqui',
  communityGuidelinesRules: [
    { title: 'Seja gentil', body: 'Nada de assédio, ódio ou ameaças.' },
    {
      title: 'Cuide dos outros',
      body: 'Nada de conteúdo sexual, apologia à violência ou qualquer coisa que coloque crianças ou outras pessoas em perigo.',
    },
    {
      title: 'Compartilhe o que é seu',
      body: 'Use só o que você criou ou pode usar. Não imite pessoas reais sem a permissão delas.',
    },
    { title: 'Seja honesto', body: 'Nada de golpes, spam ou conteúdo feito para enganar.' },
    {
      title: 'Se as regras forem quebradas',
      body: 'Tiramos a criação do ar. Quem insiste pode perder a conta.',
    },
  ],
  communityGuidelinesContactLabel: 'Dúvidas ou denúncias',
  contactEmailCopied: 'E-mail copiado',
  copy: 'Copiar',
  copied: 'Copiado',
  communityGuidelinesIUnderstand: 'Entendi',
  creatorBlocked: 'Criador bloqueado',
  blockConfirmTitle: 'Bloquear este criador?',
  blockConfirmAction: 'Bloquear',
  // The name is placed after an uncontracted "de", with no article, so the text does not need to
  // know the creator's gender.
  blockConfirmBody: (name: string) =>
    `Você não verá mais nada de ${name}. Dá para desbloquear nas configurações.`,
  creatorUnblocked: 'Criador desbloqueado',
  unblockAction: 'Desbloquear',
  blockedListTitle: 'Criadores bloqueados',
  blockedListHint: 'Veja e desbloqueie quem você bloqueou',
  blockedListEmpty: 'Você não bloqueou ninguém',
  // The plural label is fixed and the number trails it: 1 gives "Bloqueados: 1", with no separate
  // singular form.
  blockedCountSub: (count: number) => `Bloqueados: ${count}`,
};
