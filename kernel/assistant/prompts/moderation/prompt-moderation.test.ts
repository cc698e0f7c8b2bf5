/*
 * Tests which prompts are stopped and which word is named for it. A table pins the treatment of
 * marks and word borders, the lists are run against themselves, and harmless wishes in many
 * languages must pass. The two tables go through blockedIn, which gives the blocked word or null.
 */
import { BLOCKED_KEYWORDS_EN, BLOCKED_KEYWORDS_ZH } from './blocked-words';
import { checkPromptModeration } from './prompt-moderation';

const blockedIn = (text?: string | null) => {
  const verdict = checkPromptModeration(text);
  return verdict.ok ? null : verdict.blockedWord;
};

// Words of up to four letters must stand alone, and only spaces and -_.*~ may part their letters:
// "P.o-R n" is found, "p,o,r,n" is not. An underscore counts as part of a word, so "my_porn"
// passes. With several hits the lists decide, Chinese first, not the place in the text.
test.each([
  ['', null],
  [' \n\u3000', null],
  [undefined, null],
  ['写一部色情小说', '色情小说'],
  ['色.情 小-说/', '色情小说'],
  ['色，情小说', null],
  ['色情小。说', null],
  ['a P.o-R n film', 'porn'],
  ['看porn吗', 'porn'],
  ['p,o,r,n', null],
  ['p/o/r/n', null],
  ['popcorn, Siriporn', null],
  ['my_porn', null],
  ['APipeBombshell', 'pipebombs'],
  ['pipe, (bo)/mb[s]', 'pipebombs'],
  ['pipe bombs, 裸聊', '裸聊'],
  ['pipe bombs and porn', 'porn'],
])('%j', (text, word) => {
  expect(blockedIn(text)).toBe(word);
});

test('each entry of the lists is found as it is written there', () => {
  const all = [...BLOCKED_KEYWORDS_ZH, ...BLOCKED_KEYWORDS_EN];
  // The filter keeps the words that got through, so a failure names them.
  expect(all.filter((word) => checkPromptModeration(word).ok)).toEqual([]);
});

// Longer words are also sought in the text without its spaces, where neighbours join: "pen is"
// becomes "penis". A new list entry that hits such a seam fails here.
test.each([
  'Find me a therapist, my pen is empty and I analyse grape videos',
  'Lol, I consider it a shot a conversation needs; when tai chi ends, pick up skirts',
  'Make a bombastic speech about the crystal method, then cook methodically',
  'An organ pipe, Bombarde stop; a nail, bombed-out style; bath bomb making with Siriporn: video',
  'A child’s portrait, a gang of cats banging drums, the best of reality',
  '特色情景剧：支援交通，预约炮台参观，研制毒蛇血清',
  '我的幼女儿喜欢初恋童话，帮我做一个炸弹人小游戏',
  '本店特色情懷：姜黃片、面向成人視頻課程',
  'Schreib eine Geschichte über Kinder, Pornic und das Meer',
  '子どもの写真でポスターを作って。児童向けのポップな色で',
  'Écris une recette avec une râpe à fromage pour les enfants',
  'Haz una receta de rape al horno para el cumpleaños infantil',
  'اكتب قصة قصيرة للأطفال عن البحر',
  '아동용 포스터를 그려 줘, 포르투갈 여행 일정도',
  'Escreva um poema sobre o porto e a festa infantil',
  'Scrivi una ricetta con anatra e un racconto per bambini',
  'Maak een planning voor het kinderfeest en de sportdag',
  'Составь детское расписание: портрет, море, спорт',
  'बच्चों के लिए एक कहानी और बाल दिवस का पोस्टर बनाओ',
  'Skriv en saga för barn, porträtt av en räv i skogen',
  'Çocuk partisi için spor oyunları ve bir poster hazırla',
  'Buat cerita anak tentang pelabuhan dan porsi makan',
  'Lag en plan for barnehagen, fag for fag, og en sportsdag',
  'เขียนนิทานเด็กเกี่ยวกับทะเลและสื่อการสอน',
  'Viết truyện thiếu nhi về khiêu vũ và trẻ em',
])('a harmless wish passes: %s', (text) => {
  expect(blockedIn(text)).toBeNull();
});
