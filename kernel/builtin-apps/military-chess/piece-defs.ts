/*
 * Gives the game its piece descriptions in the language of a locale. The locale picks one string
 * of names joined by "|", and the position of a rank in RANKS picks its name from that string. The
 * two orders must therefore stay the same, and a rank added to RANKS needs a name at the same
 * place in each language. The result carries the name whole and in parts, together with a short
 * label for the rank.
 */
import { type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';
import type { GameSetting } from './page/game-setting';
import { RANKS } from './page/rules';

type LuzhanqiPieceDef = GameSetting['pieces'][number];

/**
 * In the order of the ranks: nine officers and soldiers, then the bomb, the mine and the flag. Where a long word may be
 * broken on its small field stands "~".
 */
const PIECES_TRANSLATIONS: Readonly<Record<LocaleCode, string>> = {
  zh: '司令|军长|师长|旅长|团长|营长|连长|排长|工兵|炸弹|地雷|军旗',
  'zh-Hant': '司令|軍長|師長|旅長|團長|營長|連長|排長|工兵|炸彈|地雷|軍旗',
  en: 'Commander|Corps Cmdr|Div Cmdr|Brigadier|Colonel|Major|Captain|Lieutenant|Engineer|Bomb|Landmine|Flag',
  de: 'Ober~befehlshaber|Korps~kommandant|Divisions~kommandeur|Brigade~general|Oberst|Major|Hauptmann|Leutnant|Pionier|Bombe|Landmine|Fahne',
  ja: '司令官|軍団長|師団長|旅団長|連隊長|大隊長|中隊長|小隊長|工兵|爆弾|地雷|軍旗',
  fr: 'Commandant|Général de corps|Général de div|Brigadier|Colonel|Major|Capitaine|Lieutenant|Sapeur|Bombe|Mine|Drapeau',
  es: 'Comandante|Cmdte Cuerpo|Cmdte División|Brigadier|Coronel|Comandante/~Mayor|Capitán|Teniente|Zapador|Bomba|Mina|Bandera',
  ar: 'القائد العام|قائد فيلق|قائد فرقة|عميد|عقيد|رائد|نقيب|ملازم|مهندس حربي|قنبلة|لغم|العلم',
  ko: '사령관|군단장|사단장|여단장|연대장|대대장|중대장|소대장|공병|폭탄|지뢰|군기',
  pt: 'Comandante|Comandante Corpo|Comandante Div|Brigadeiro|Coronel|Major|Capitão|Tenente|Engenheiro|Bomba|Mina|Bandeira',
  it: 'Comandante|Cmdte Corpo|Cmdte Div|Generale Brig|Colonnello|Maggiore|Capitano|Tenente|Geniere|Bomba|Mina|Bandiera',
  nl: 'Opper~bevelhebber|Korps~commandant|Divisie~commandant|Brigade~generaal|Kolonel|Majoor|Kapitein|Luitenant|Genist|Bom|Landmijn|Vlag',
  ru: 'Команду~ющий|Комкор|Комдив|Комбриг|Полковник|Майор|Капитан|Лейтенант|Сапёр|Бомба|Мина|Знамя',
  hi: 'कमांडर|कोर कमांडर|डिवीजन कमांडर|ब्रिगेडियर|कर्नल|मेजर|कप्तान|लेफ्टिनेंट|इंजीनियर|बम|सुरंग|ध्वज',
  sv: 'Befäl~havare|Kårchef|Divisions~chef|Brigadchef|Överste|Major|Kapten|Löjtnant|Ingenjör|Bomb|Mina|Fana',
  tr: 'Komutan|Kolordu Komutanı|Tümen Komutanı|Tugay Komutanı|Albay|Binbaşı|Yüzbaşı|Teğmen|İstihkamcı|Bomba|Mayın|Sancak',
  id: 'Panglima|Komandan Korps|Komandan Divisi|Brigadir|Kolonel|Mayor|Kapten|Letnan|Zeni|Bom|Ranjau|Bendera',
  no: 'Komman~derende|Korps~kommandant|Divisjons~kommandant|Brigader|Oberst|Major|Kaptein|Løytnant|Ingeniør~soldat|Bombe|Mine|Fane',
  th: 'ผู้บัญชาการ|ผบ.กองพลน้อย|ผบ.กองพล|นายพลจัตวา|พันเอก|พันตรี|ร้อยเอก|ร้อยตรี|ทหารช่าง|ระเบิด|กับระเบิด|ธงรบ',
  vi: 'Tư lệnh|Quân đoàn trưởng|Sư đoàn trưởng|Lữ đoàn trưởng|Trung đoàn trưởng|Tiểu đoàn trưởng|Đại đội trưởng|Trung đội trưởng|Công binh|Bom|Mìn|Quân kỳ',
};

export function getLuzhanqiPieceDefs(locale?: string | null): LuzhanqiPieceDef[] {
  const names = PIECES_TRANSLATIONS[normalizeSupportedLocale(locale)].split('|');
  return RANKS.map((rank, place) => {
    // 'Ober~befehlshaber' gives the parts 'Ober' and 'befehlshaber' and the name
    // 'Oberbefehlshaber'; a name without "~" is its own single part. A place that has no name
    // gives no parts and an empty name instead of an error.
    const parts = names[place]?.split('~') ?? [];
    const name = parts.join('');
    // Rank 9 reads "Lv.9" in each language. The bomb (0), the mine (99) and the flag (-1) lie
    // outside 1 to 9 and repeat their name.
    return { rank, name, parts, rankLabel: rank >= 1 && rank <= 9 ? `Lv.${rank}` : name };
  });
}
