/*
 * Holds the English wording of a screen of sixteen small activities and hands it to defineTexts
 * under the name 'wonderLab'. Four short strings serve the screen as a whole, and the items map
 * carries one entry per activity, keyed by its id. The entries share one shape: a title, a body, a
 * button label, a seed sentence and three slices of title and text. The Spanish and French modules
 * take their type from the constant exported here, so a change of shape in this object reaches
 * them through the type checker, while a change of wording does not.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Item ids are keys, not copy, so they stay the same in each language. Fourteen use hyphens and
 * therefore need quotes; zen_breath and cyber_lots use underscores, and writing zen-breath instead
 * would create a different key. The seed is a full request in the user's voice, as in "debate with
 * me", unlike the body, which speaks to the reader. Some facts appear twice and must move
 * together: dream-director says four shots in both body and seed. Slices have no id, only a
 * position, so inserting one in the middle shifts those after it. Curly apostrophes, as in
 * "don’t", need no escape inside single quotes.
 */
export const WONDER_LAB_TEXTS = defineTexts('wonderLab', {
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
});
