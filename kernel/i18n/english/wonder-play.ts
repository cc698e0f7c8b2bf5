/*
 * Holds the English wording and much of the content of a playground: community board, idea
 * capsule, collider, recipes, debates, quests and small lab games. Interface texts sit in groups
 * such as gacha, clash or sandbox, and the ideas they can present in others, such as prizes,
 * clashes and recipes. Templates join the two: their values in braces are filled with a title,
 * question or text to form one complete prompt. A change to a content entry can therefore alter
 * what is sent to be made, as well as what is seen on screen.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * sandbox.prompt shows how the parts fit: the seed of cat-battle and the slice title “Captain
 * Whisker” give “Draw a trading card of a cat hero. Theme: “Captain Whisker”.” Seeds end with a
 * period because the template adds none after {seed}; quest.prompt does add its own, so its values
 * should come without. board.badges and showcase.handles use the same six creator keys and must
 * stay in step. Slices and sandbox.fish are arrays, so order identifies an entry. Most lab items
 * have hyphens in their keys, but zen_breath and cyber_lots have underscores, and a lookup must
 * match exactly.
 */
export const WONDER_PLAY_TEXTS = defineTexts('wonderPlay', {
  actions: { keep: 'Keep', kept: 'Saved', ask: 'Ask', create: 'Create', another: 'Another' },
  board: {
    title: 'Community favorites',
    sub: 'People to follow, apps to play',
    follow: 'Follow',
    following: 'Following',
    earnings: '{count} credits earned',
    creators: 'Creator Nebula',
    apps: 'Playful Apps & Hacks',
    play: 'Play',
    category: 'AI Native Play',
    badges: {
      'cat-master': 'Cyber Mecha',
      'neon-dj': 'Audio Wave',
      'fit-pro': 'Bio Health',
      'tarot-master': 'Cyber Tarot',
      'svg-alchemist': 'SVG Vector',
      'cyber-poet': 'Quantum Verse',
    },
  },
  showcase: {
    justNow: 'Just now',
    handles: {
      'cat-master': '@cleocats',
      'neon-dj': '@neonpaco',
      'fit-pro': '@fernmoves',
      'tarot-master': '@tarotbyday',
      'svg-alchemist': 'Line tamer · Ives',
      'cyber-poet': 'Night poet · Noa',
    },
    comments: {
      'cat-review': {
        author: 'Mira',
        time: 'Just now',
        body: 'Made a bedtime story with my daughter. She wants a sequel.',
      },
      'fish-review': { author: 'Leo', time: 'Today', body: 'The wooden fish is oddly calming.' },
      'music-review': {
        author: 'Ana',
        time: 'Yesterday',
        body: 'Split our trip costs in two minutes. No arguments!',
      },
      'quantum-review': {
        author: 'Noor',
        time: '10 minutes ago',
        body: 'My dream came back as four film shots. Goosebumps.',
      },
      'logic-review': {
        author: 'Tom',
        time: '30 minutes ago',
        body: 'It read my paradox as a standing wave, and now I get it.',
      },
    },
  },
  voices: {
    title: 'What people say',
    sub: 'Fresh from the community',
    likes: 'Echoes: {count}',
    insightTitle: 'Idea from {name}',
    insightPrompt: 'Write a short piece that takes this thought further: “{text}”',
    studioPrompt: 'Write a short piece about what {name} said: “{text}”',
    studioTopic: 'What {name} said',
  },
  gacha: {
    tab: 'Capsule',
    heading: 'Idea capsule',
    subheading: 'One tap, one idea',
    hint: 'There’s an idea in here. Which one?',
    open: 'Open it',
  },
  collider: {
    tab: 'Collider',
    title: 'Idea collider',
    sub: 'Two worlds, one idea',
    mix: 'Mix',
    slotHint: 'Tap to change',
    modesLabel: 'Make it a …',
    kicker: 'Collision',
    modes: { visual: 'Visual', notes: 'Story', coding: 'App', music: 'Soundscape' },
  },
  alchemy: {
    tab: 'Alchemy',
    title: 'Prompt alchemy',
    sub: 'Take a recipe, add a touch or two',
    fresh: 'New recipe',
    brewing: 'Brewing…',
    tag: 'New',
    copy: 'Copy',
    copied: 'Prompt copied: {title}',
    chipsLabel: 'Add a touch',
    chips: {
      'film-grain': '8K Film Grain',
      tyndall: 'Tyndall Light',
      'cyber-contrast': 'Cyber Contrast',
      'zen-space': 'Minimalist Space',
      holographic: 'Holo Depth',
    },
    none: 'No new recipe right now — try again in a moment',
  },
  clash: {
    tab: 'Mind clash',
    kicker: 'Mind clash',
    hint: 'Pick a side',
    prompt: 'Write a short story around this question: “{question}” One side says: “{text}”',
  },
  quest: {
    tag: 'Today’s quest',
    prompt: '{title}. {description}.',
    reroll: 'Another quest',
    loadedToast: '“{title}” is ready in the studio',
    askText: 'I’d like to try this: “{title}”. {body}. How do I begin?',
  },
  radar: {
    title: 'Trending',
    ready: 'Ready for a picture',
    prompt: 'Create a picture about “{topic}”: one strong idea, clear light, no words in it.',
    tags: {
      t1: '# Cyber Mecha',
      t2: '# Algo EDM',
      t3: '# Vector Alchemy',
      t4: '# Cyber Zen',
      t5: '# Bio Molecule',
      t6: '# Quantum Verse',
    },
    subtitle: 'Six topics to start from',
    craft: 'Make a picture',
  },
  dispatch: {
    title: 'Drop a spark',
    sub: 'A thought in one line',
    placeholder: 'What’s on your mind?',
    sent: 'Your spark leads this list for now',
    empty: 'Write something first',
    presets: {
      rain: 'Rain on the window, ten seconds long',
      letter: 'A letter to me in ten years',
      fridge: 'A recipe from what’s in the fridge',
      cat: 'What does my cat think of me?',
    },
  },
  satchel: {
    title: 'Satchel',
    open: 'Open satchel',
    subtitle: 'Resume it, or let it go',
    resume: 'Resume',
    release: 'Release',
    all: 'All',
    releaseAll: 'Release all',
    emptyTitle: 'Nothing kept yet',
    emptyBody: 'Keep a spark you like, and it waits for you here.',
    emptyAction: 'Open a capsule',
    copy: 'Copy prompt',
    copied: 'Prompt copied',
    undo: 'Undo',
    keptToast: '“{title}” is in your satchel',
    releasedToast: '“{title}” is released',
    releasedAllToast: 'Released: {count}',
  },
  sandbox: {
    kicker: 'Lab Spark',
    prompt: '{seed} Theme: “{title}”.',
    knock: 'Tap · {merit}',
    fish: ['Merit +1', 'Karma +1', 'Zen +1', 'Focus +1'],
    catPower: 'Power',
    catMutate: 'Mutate',
    lotsTitle: 'Your lot says',
    lotsShake: 'Shake',
    lotsShaking: 'Shaking…',
    lotsAgain: 'Shake again',
    dreamSymbol: 'Symbol',
    dreamNext: 'Next dream',
    foodNotes: 'Tastes of',
    foodNext: 'Next dish',
    dungeonCritical: 'Critical hit! They never saw you coming.',
    dungeonSuccess: 'You made it through.',
    dungeonTough: 'That was close. Try again.',
    zenCycles: 'Breaths: {count}',
    zenPause: 'Pause',
    zenResume: 'Go on',
    zenReset: 'Start over',
    zen: {
      inhale: { label: 'Breathe in', hint: 'Slowly, through the nose' },
      hold: { label: 'Hold', hint: 'Shoulders loose' },
      exhale: { label: 'Breathe out', hint: 'Let it all go' },
    },
  },
  recipes: {
    window: {
      tag: 'Portrait',
      title: 'Window light',
      desc: 'A face, one window, no tricks',
      prompt:
        'A portrait beside a tall window: soft daylight from the left, a plain dark background, calm eyes',
    },
    desk: {
      tag: 'Tiny world',
      title: 'A city on a desk',
      desc: 'Paper houses and a lamp for a sun',
      prompt: 'A tiny paper city on a wooden desk: a lamp is the sun, and one person walks home',
    },
    rain: {
      tag: 'Film',
      title: 'Rain, very slowly',
      desc: 'One umbrella crosses the street',
      prompt:
        'A short slow-motion shot: rain at night, one yellow umbrella crosses an empty street',
    },
    roof: {
      tag: 'Comic',
      title: 'Night on the roof',
      desc: 'Two friends and a telescope',
      prompt:
        'A comic page: two friends on a roof at night find a new star through an old telescope',
    },
    teapot: {
      tag: 'Still life',
      title: 'A teapot like a star',
      desc: 'Old things in the best light',
      prompt:
        'An old dented teapot, shown like a precious jewel: black ground, one edge of light, a little steam',
    },
  },
  clashes: {
    seat: {
      question: 'Window seat or aisle seat?',
      a: 'The clouds are the whole point of flying.',
      b: 'Freedom is never climbing over a stranger.',
    },
    story: {
      question: 'The book or the film?',
      a: 'In my head the cast is always perfect.',
      b: 'Two hours, popcorn, and we all cry together.',
    },
    hours: {
      question: 'Early bird or night owl?',
      a: 'The best ideas come before anybody is awake.',
      b: 'The world only gets quiet after midnight.',
    },
    journey: {
      question: 'Visit the past or the future?',
      a: 'I want to hear my grandmother laugh at twenty.',
      b: 'I want to know how it all turns out.',
    },
    boss: {
      question: 'Would cats make good bosses?',
      a: 'Clear goals, long breaks, no small talk.',
      b: 'They would push every plan off the table.',
    },
    trip: {
      question: 'Plan the trip or just go?',
      a: 'Half the joy is looking forward to it.',
      b: 'The best places are never on the list.',
    },
  },
  mixes: {
    categories: {
      place: 'Place',
      nature: 'Nature',
      sound: 'Sound',
      craft: 'Craft',
      light: 'Light',
      game: 'Game',
    },
    elementsA: {
      lighthouse: 'Lighthouse',
      train: 'Night train',
      teahouse: 'Tea house',
      beehive: 'Beehive',
      orchestra: 'Orchestra',
      greenhouse: 'Greenhouse',
      library: 'Library',
      tide: 'Low tide',
    },
    elementsB: {
      origami: 'Origami',
      neon: 'Neon',
      jazz: 'Jazz',
      moss: 'Moss',
      chess: 'Chess',
      stamps: 'Stamps',
      clockwork: 'Clockwork',
      fog: 'Fog',
    },
  },
  prizes: {
    garden: {
      title: 'A garden of good news',
      desc: 'Every good thing becomes a flower',
      prompt:
        'Build a small web app: I enter one good thing a day, and it grows as a flower in a garden.',
    },
    dinner: {
      title: 'Dinner dice',
      desc: 'Never ask “What do we eat?” again',
      prompt:
        'Build a small web app with three dice for dish, side and spice. One tap rolls dinner.',
    },
    tea: {
      title: 'A tea timer with manners',
      desc: 'It hums instead of beeping',
      prompt: 'Build a timer for five kinds of tea that ends with a soft melody.',
    },
    stars: {
      title: 'Your own constellations',
      desc: 'Join the stars and name them',
      prompt:
        'Build a small web app with a night sky: I join stars to a figure, give it a name, and it stays.',
    },
    plants: {
      title: 'Plant translator',
      desc: 'Your fern has something to say',
      prompt:
        'Build a small web app for my houseplants: each one tells me in its own words when it wants water.',
    },
    excuses: {
      title: 'Polite excuses',
      desc: 'Harmless, absurd, well-mannered',
      prompt:
        'Build a small web app that makes up a harmless, absurd and polite excuse at each tap.',
    },
    piano: {
      title: 'Rain piano',
      desc: 'Each drop is a note',
      prompt:
        'Build a small web app in which raindrops fall, and each one that I tap plays a note.',
    },
    stones: {
      title: 'Pocket stones',
      desc: 'Sort your worries by weight',
      prompt:
        'Build a small web app: I write my worries on stones, sort them by weight and let one go.',
    },
  },
  lab: {
    title: 'Play lab',
    sub: 'Small things to try when you have a minute',
    hot: 'HOT',
    relax: 'RELAX',
    items: {
      'cat-battle': {
        title: 'Cat cards',
        body: 'Mutate yours until it rules',
        cta: 'Play',
        seed: 'Draw a trading card of a cat hero.',
        slices: [
          {
            title: 'Captain Whisker',
            text: 'Naps through every battle and still wins',
          },
          {
            title: 'Laser Paw',
            text: 'Chases its own red dot',
          },
          {
            title: 'Baron Fluff',
            text: 'Sheds on his enemies',
          },
        ],
      },
      'wooden-fish': {
        title: 'Wooden fish',
        body: 'Tap, breathe, let go',
        cta: 'Tap',
        seed: 'Compose a calm loop with a wooden fish drum.',
        slices: [
          {
            title: 'One worry less',
            text: 'Tap once for something that can wait',
          },
          {
            title: 'A quiet minute',
            text: 'Nothing to do, nobody to be',
          },
          {
            title: 'Small thanks',
            text: 'Tap for someone who was kind today',
          },
        ],
      },
      'dream-parser': {
        title: 'Dream reader',
        body: 'What was that dream about?',
        cta: 'Read',
        seed: 'Draw a short comic about a dream.',
        slices: [
          {
            title: 'Flying',
            text: 'Something weighs less than it did',
          },
          {
            title: 'An endless stair',
            text: 'You want to arrive sooner than you can',
          },
          {
            title: 'A lost key',
            text: 'You know the answer and don’t trust it yet',
          },
        ],
      },
      'meteor-shower': {
        title: 'Meteor shower',
        body: 'Make a wish',
        cta: 'Watch',
        seed: 'Make a short film of a night with falling stars.',
        slices: [
          {
            title: 'The first star',
            text: 'Wish for something you can begin tomorrow',
          },
          {
            title: 'Two at once',
            text: 'One wish for you, one for someone else',
          },
          {
            title: 'The slow one',
            text: 'Take your time. It waits.',
          },
        ],
      },
      'cyber-tarot': {
        title: 'Tarot',
        body: 'One card for today',
        cta: 'Draw',
        seed: 'Write a short reading for a tarot card.',
        slices: [
          {
            title: 'The Lamp',
            text: 'Someone needs what you already know',
          },
          {
            title: 'The Bridge',
            text: 'Say the first word',
          },
          {
            title: 'The Garden',
            text: 'It grows when you stop pulling',
          },
        ],
      },
      'food-scan': {
        title: 'Food scan',
        body: 'Taste a dish with your eyes',
        cta: 'Taste',
        seed: 'Write a recipe card for one dish.',
        slices: [
          {
            title: 'Tomato soup',
            text: 'Sun, smoke, a little honey',
          },
          {
            title: 'Miso eggplant',
            text: 'Salt, caramel, warm earth',
          },
          {
            title: 'Lemon cake',
            text: 'Sharp, soft, buttery',
          },
        ],
      },
      'price-agent': {
        title: 'Price finder',
        body: 'Learn to spot a good deal',
        cta: 'Find',
        seed: 'Help me find a fair price, step by step.',
        slices: [
          {
            title: 'Running shoes',
            text: 'Last year’s model is often cheaper',
          },
          {
            title: 'A used bike',
            text: 'Ask what was repaired last',
          },
          {
            title: 'Headphones',
            text: 'Wait until the next ones come out',
          },
        ],
      },
      'pixel-dungeon': {
        title: 'Pixel dungeon',
        body: 'A short adventure',
        cta: 'Roll the die',
        seed: 'Draw a dungeon room in pixel art.',
        slices: [
          {
            title: 'The Moss Gate',
            text: 'A troll wants to hear a riddle',
          },
          {
            title: 'The Sunken Hall',
            text: 'Something hums below the water',
          },
          {
            title: 'The Paper Dragon',
            text: 'It fears nothing but rain',
          },
        ],
      },
      'paradox-crusher': {
        title: 'Paradox crusher',
        body: 'Think until it cracks',
        cta: 'Crack it',
        seed: 'Write a short essay that takes a paradox apart.',
        slices: [
          {
            title: 'The ship',
            text: 'Every plank is new. Is it the same ship?',
          },
          {
            title: 'The liar',
            text: '“I’m lying right now.” Is that true?',
          },
          {
            title: 'The heap',
            text: 'Which grain makes a heap of sand?',
          },
        ],
      },
      'cyber-debater': {
        title: 'Cyber debater',
        body: 'It takes the other side',
        cta: 'Argue',
        seed: 'Take the other side and debate with me, one point at a time.',
        slices: [
          {
            title: 'Pineapple on pizza',
            text: 'Sweet belongs next to salty',
          },
          {
            title: 'Early mornings',
            text: 'The best ideas come after midnight',
          },
          {
            title: 'Paper books',
            text: 'No screen ever smelled this good',
          },
        ],
      },
      'monochrome-svg': {
        title: 'One-color icons',
        body: 'Say more with less',
        cta: 'Draw',
        seed: 'Draw a simple icon in one color.',
        slices: [
          {
            title: 'A sleeping fox',
            text: 'Three curves are enough',
          },
          {
            title: 'A lighthouse',
            text: 'Leave the light empty',
          },
          {
            title: 'A paper plane',
            text: 'Only the folds',
          },
        ],
      },
      'time-machine': {
        title: 'Time machine',
        body: 'Talk to another year',
        cta: 'Travel',
        seed: 'Play a friendly guide from another time and answer my questions.',
        slices: [
          {
            title: 'Paris, 1900',
            text: 'A baker on the first day of the fair',
          },
          {
            title: 'The year 2100',
            text: 'A gardener on the roof of a city',
          },
          {
            title: 'Ancient Egypt',
            text: 'A scribe with ink on his nose',
          },
        ],
      },
      'dream-director': {
        title: 'Dream director',
        body: 'A dream in four shots',
        cta: 'Film it',
        seed: 'Make a short film in four shots.',
        slices: [
          {
            title: 'The last train',
            text: 'Empty seats, one red balloon',
          },
          {
            title: 'Snow in June',
            text: 'Only a child looks up',
          },
          {
            title: 'The upside-down house',
            text: 'She pours tea onto the ceiling',
          },
        ],
      },
      'retro-rpg': {
        title: 'Retro hero',
        body: 'Who would you be?',
        cta: 'Choose',
        seed: 'Draw a hero for an old role-playing game.',
        slices: [
          {
            title: 'The Map Thief',
            text: 'Knows every way but the one home',
          },
          {
            title: 'The Soup Mage',
            text: 'Heals with a ladle',
          },
          {
            title: 'The Quiet Knight',
            text: 'Wins by listening',
          },
        ],
      },
      zen_breath: {
        title: 'Breathing space',
        body: 'In, hold, out',
        cta: 'Breathe',
        seed: 'Write a calm text to breathe to.',
        slices: [
          {
            title: 'The harbor',
            text: 'Still water, one boat',
          },
          {
            title: 'The forest',
            text: 'Light between the trees',
          },
          {
            title: 'The first snow',
            text: 'Every sound is soft',
          },
        ],
      },
      cyber_lots: {
        title: 'Lucky lots',
        body: 'Shake and see',
        cta: 'Shake',
        seed: 'Write a short, kind horoscope.',
        slices: [
          {
            title: 'Great luck',
            text: 'Say yes to the first odd idea today',
          },
          {
            title: 'Good luck',
            text: 'Call the person you just thought of',
          },
          {
            title: 'Small luck',
            text: 'Take the longer way. It’s prettier.',
          },
        ],
      },
    },
  },
});
