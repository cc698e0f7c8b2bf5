/*
 * Portuguese texts of the about page, in Brazilian usage such as celulares, which fits the flag in
 * the language list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody places the clearing of local data "here in the settings"; showing the text elsewhere
 * would send people looking in the wrong place.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Sobre',
  versionLabel: 'Versão',
  versionCopied: 'Versão copiada',
  updateLabel: 'Atualização disponível',
  updateHint: 'Veja a nova versão na loja',
  infoTitle: 'Bom saber',
  infoCaption: 'Sobre este app e seus dados',
  openHint: 'Ler',
  editionTitle: 'Esta edição',
  editionBody:
    'Este é o app do Orvanta para celulares. As novidades chegam com as atualizações. Algumas são liberadas aos poucos, então o seu pode ser um pouco diferente do de um amigo.',
  dataTitle: 'Seus dados',
  dataBody:
    'Pesquisas, rascunhos e apps abertos há pouco ficam neste aparelho. Suas criações, notas e créditos são da sua conta e aparecem onde você entrar com ela. Aqui nas configurações você pode limpar o que o aparelho guarda.',
};
