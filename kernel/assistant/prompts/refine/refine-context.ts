import type { LocaleCode } from '@/kernel/i18n/locale';

/** What a request is for. */
export interface RefineContext {
  scene: 'create' | 'note-chat' | 'assistant';
  /** What is to be created, such as "music". */
  kind?: string;
  /** Of the instruction to the model; by default the app's. */
  locale?: LocaleCode;
}
