/*
 * Supplies Turkish prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * {kind} is followed by the separate word türünde, so the inserted kind needs no suffix. Onu
 * refers back to mesaj.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Mesaj “{kind}” türünde bir eser istiyor. ',
  createDefault: 'Mesaj bir şey oluşturulmasını istiyor. ',
  noteChat: 'Mesaj, kullanıcının bir notu hakkındaki sohbetin parçası. ',
  assistantChat: 'Mesaj bir asistana yazılmış. ',
  instruction:
    'Onu aynı dilde açık ve eksiksiz tek bir istek olarak yeniden yaz. Her dileği, bilgiyi, adı, sayıyı ve bağlantıyı koru, kendinden bir şey ekleme ve isteği yerine getirme. 8000 karakterden az kullan. Yalnızca yeniden yazılmış istekle, tırnak veya yorum eklemeden yanıt ver.',
};
