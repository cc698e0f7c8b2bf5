/*
 * Supplies the Turkish wording for sixteen small activities, plus the heading, subtitle and two
 * short labels that go with them. Everything is one constant object of strings, with no functions
 * and no mutable state. Under items, an activity is looked up by its id and holds a title, body,
 * cta and seed together with three slices, each a title and text pair. Both imports are type-only,
 * so they vanish on compilation and loading this module does not load './en'. The type derived
 * from WONDER_LAB_TEXTS is there for the compiler to check the object against.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Keys are identifiers and stay untranslated; the values carry the Turkish. Hyphenated ids need
 * quotes, while zen_breath and cyber_lots are valid bare names whose underscores are part of the
 * key. Seeds are complete requests in the user's voice: price-agent says 'bulmama adım adım yardım
 * et', help me find step by step, whereas body and slices speak to the user. Edit by sense, not by
 * matching words: 'Çek' means draw a card in cyber-tarot but shoot a film in dream-director, and
 * 'is' in the tomato soup slice is Turkish for soot, giving the smoky note.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Oyun laboratuvarı',
  sub: 'Bir dakikan varken denenecek küçük şeyler',
  hot: 'GÖZDE',
  relax: 'SAKİN',
  items: {
    'cat-battle': {
      title: 'Kedi kartları',
      body: 'Seninki lider olana dek dönüştür',
      cta: 'Oyna',
      seed: 'Kahraman bir kedinin koleksiyon kartını çiz.',
      slices: [
        {
          title: 'Kaptan Bıyık',
          text: 'Her savaşta uyur, yine de kazanır',
        },
        {
          title: 'Lazer Pati',
          text: 'Kendi kırmızı noktasını kovalar',
        },
        {
          title: 'Baron Tüy',
          text: 'Düşmanlarını tüye boğar',
        },
      ],
    },
    'wooden-fish': {
      title: 'Tahta balık',
      body: 'Vur, nefes al, bırak',
      cta: 'Vur',
      seed: 'Tahta balık sesi olan sakin bir döngü bestele.',
      slices: [
        {
          title: 'Bir dert eksik',
          text: 'Bekleyebilecek bir şey için vur',
        },
        {
          title: 'Sessiz bir dakika',
          text: 'Yapacak bir şey yok',
        },
        {
          title: 'Küçük bir teşekkür',
          text: 'Bugün sana iyi davranan biri için vur',
        },
      ],
    },
    'dream-parser': {
      title: 'Rüya tabiri',
      body: 'O rüya ne anlatıyordu?',
      cta: 'Yorumla',
      seed: 'Bir rüya hakkında kısa bir çizgi roman çiz.',
      slices: [
        {
          title: 'Uçmak',
          text: 'Bir şey eskisinden hafif',
        },
        {
          title: 'Bitmeyen merdiven',
          text: 'Olabileceğinden erken varmak istiyorsun',
        },
        {
          title: 'Kayıp anahtar',
          text: 'Cevabı biliyorsun, henüz güvenmiyorsun',
        },
      ],
    },
    'meteor-shower': {
      title: 'Yıldız yağmuru',
      body: 'Bir dilek tut',
      cta: 'İzle',
      seed: 'Yıldızların kaydığı bir gecenin kısa filmini yap.',
      slices: [
        {
          title: 'İlk yıldız',
          text: 'Yarın başlayabileceğin bir şey dile',
        },
        {
          title: 'İkisi birden',
          text: 'Biri sana, biri başkasına',
        },
        {
          title: 'Yavaş olan',
          text: 'Acele etme. Bekler.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Bugün için bir kart',
      cta: 'Çek',
      seed: 'Bir tarot kartı için kısa bir yorum yaz.',
      slices: [
        {
          title: 'Lamba',
          text: 'Birinin senin bildiğine ihtiyacı var',
        },
        {
          title: 'Köprü',
          text: 'İlk sözü sen söyle',
        },
        {
          title: 'Bahçe',
          text: 'Çekmeyi bırakınca büyür',
        },
      ],
    },
    'food-scan': {
      title: 'Yemek tarama',
      body: 'Bir yemeği gözlerinle tat',
      cta: 'Tat',
      seed: 'Bir yemek için tarif kartı yaz.',
      slices: [
        {
          title: 'Domates çorbası',
          text: 'Güneş, is, biraz bal',
        },
        {
          title: 'Misolu patlıcan',
          text: 'Tuz, karamel, sıcak toprak',
        },
        {
          title: 'Limonlu kek',
          text: 'Ekşi, yumuşak, tereyağlı',
        },
      ],
    },
    'price-agent': {
      title: 'Fiyat bulucu',
      body: 'İyi fiyatı tanımayı öğren',
      cta: 'Bul',
      seed: 'Makul bir fiyat bulmama adım adım yardım et.',
      slices: [
        {
          title: 'Koşu ayakkabısı',
          text: 'Geçen yılın modeli çoğu zaman daha ucuz',
        },
        {
          title: 'İkinci el bisiklet',
          text: 'En son neyin tamir edildiğini sor',
        },
        {
          title: 'Kulaklık',
          text: 'Yenisi çıkana kadar bekle',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Piksel zindan',
      body: 'Kısa bir macera',
      cta: 'Zar at',
      seed: 'Piksel sanatıyla bir zindan odası çiz.',
      slices: [
        {
          title: 'Yosun Kapısı',
          text: 'Bir trol bilmece duymak istiyor',
        },
        {
          title: 'Batık Salon',
          text: 'Suyun altında bir şey mırıldanıyor',
        },
        {
          title: 'Kâğıt Ejderha',
          text: 'Yalnızca yağmurdan korkar',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Paradoks kırıcı',
      body: 'Çatlayana dek düşün',
      cta: 'Kır',
      seed: 'Bir paradoksu parçalara ayıran kısa bir deneme yaz.',
      slices: [
        {
          title: 'Gemi',
          text: 'Bütün tahtalar yeni. Aynı gemi mi?',
        },
        {
          title: 'Yalancı',
          text: '“Şu an yalan söylüyorum.” Doğru mu?',
        },
        {
          title: 'Yığın',
          text: 'Hangi kum tanesi yığını oluşturur?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Siber tartışmacı',
      body: 'Hep karşı tarafta',
      cta: 'Tartış',
      seed: 'Karşı tarafı tut ve benimle tartış, her seferinde bir nokta.',
      slices: [
        {
          title: 'Pizzada ananas',
          text: 'Tatlı tuzlunun yanına yakışır',
        },
        {
          title: 'Erken kalkmak',
          text: 'En iyi fikirler gece yarısından sonra gelir',
        },
        {
          title: 'Kâğıt kitaplar',
          text: 'Hiçbir ekran böyle güzel kokmaz',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Tek renk simgeler',
      body: 'Azla çok şey anlat',
      cta: 'Çiz',
      seed: 'Tek renkle sade bir simge çiz.',
      slices: [
        {
          title: 'Uyuyan tilki',
          text: 'Üç kıvrım yeter',
        },
        {
          title: 'Deniz feneri',
          text: 'Işığı boş bırak',
        },
        {
          title: 'Kâğıt uçak',
          text: 'Yalnızca kat izleri',
        },
      ],
    },
    'time-machine': {
      title: 'Zaman makinesi',
      body: 'Başka bir yılla konuş',
      cta: 'Yola çık',
      seed: 'Başka bir zamandan gelen dost canlısı bir rehber ol ve sorularımı yanıtla.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Fuarın ilk gününde bir fırıncı',
        },
        {
          title: '2100 yılı',
          text: 'Şehrin çatısında bir bahçıvan',
        },
        {
          title: 'Antik Mısır',
          text: 'Burnunda mürekkep olan bir kâtip',
        },
      ],
    },
    'dream-director': {
      title: 'Rüya yönetmeni',
      body: 'Dört karede bir rüya',
      cta: 'Çek',
      seed: 'Dört kareden oluşan kısa bir film yap.',
      slices: [
        {
          title: 'Son tren',
          text: 'Boş koltuklar, kırmızı bir balon',
        },
        {
          title: 'Haziranda kar',
          text: 'Yalnızca bir çocuk yukarı bakıyor',
        },
        {
          title: 'Baş aşağı ev',
          text: 'Çayı tavana döküyor',
        },
      ],
    },
    'retro-rpg': {
      title: 'Retro kahraman',
      body: 'Sen kim olurdun?',
      cta: 'Seç',
      seed: 'Eski bir rol yapma oyunu için kahraman çiz.',
      slices: [
        {
          title: 'Harita Hırsızı',
          text: 'Eve giden hariç her yolu bilir',
        },
        {
          title: 'Çorba Büyücüsü',
          text: 'Kepçeyle iyileştirir',
        },
        {
          title: 'Sessiz Şövalye',
          text: 'Dinleyerek kazanır',
        },
      ],
    },
    zen_breath: {
      title: 'Nefes molası',
      body: 'Al, tut, ver',
      cta: 'Nefes al',
      seed: 'Nefes almaya eşlik edecek sakin bir metin yaz.',
      slices: [
        {
          title: 'Liman',
          text: 'Durgun su, bir tekne',
        },
        {
          title: 'Orman',
          text: 'Ağaçların arasında ışık',
        },
        {
          title: 'İlk kar',
          text: 'Her ses yumuşak',
        },
      ],
    },
    cyber_lots: {
      title: 'Şans çubukları',
      body: 'Salla ve gör',
      cta: 'Salla',
      seed: 'Kısa ve nazik bir burç yorumu yaz.',
      slices: [
        {
          title: 'Büyük şans',
          text: 'Bugünkü ilk tuhaf fikre evet de',
        },
        {
          title: 'İyi şans',
          text: 'Az önce aklına gelen kişiyi ara',
        },
        {
          title: 'Küçük şans',
          text: 'Uzun yoldan git. Daha güzel.',
        },
      ],
    },
  },
};
