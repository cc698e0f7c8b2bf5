/*
 * Holds the English wording for sparks, which are ready-made ideas a user can open, keep or send
 * on to be made. Each almanac entry pairs a short teaser (kicker, title and body) with the full
 * prompt behind it. The categories group words the action for each kind of creation, and pools has
 * the buttons and toasts around the ideas.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Almanac keys are identifiers and do not describe their entry: prototype is a poster and
 * frequency a running beat, so find an entry by its content and leave its key alone. A prompt has
 * to work by itself, because the teaser text is not part of it; what the body promises, such as 25
 * minutes of work, is therefore said again in the prompt. When one of the two changes, change the
 * other too. Under categories, fill and send share the same seven keys, and a new kind of creation
 * needs a text in both. visual and manga both read “Draw it” in fill and differ only in send.
 */
export const SPARKS_TEXTS = defineTexts('sparks', {
  almanac: {
    timer: {
      kicker: 'Focus',
      title: 'A timer that breathes',
      body: '25 minutes of work, then a slow breath',
      prompt:
        'Build a focus timer: 25 minutes of work, 5 minutes of rest, and a circle that grows and shrinks like slow breathing.',
    },
    prototype: {
      kicker: 'Poster',
      title: 'A quiet city at night',
      body: 'One lit window, soft blue, lots of sky',
      prompt:
        'Draw a poster of a quiet city at night: one lit window, soft blue colors, lots of empty sky and no words.',
    },
    split: {
      kicker: 'Friends',
      title: 'Who owes what',
      body: 'Enter the bills, see who pays whom',
      prompt:
        'Build a small app that splits bills among friends: enter names and amounts, and it shows who pays whom in as few payments as possible.',
    },
    overture: {
      kicker: 'Morning',
      title: 'Music for waking up',
      body: 'Begins softly, ends bright',
      prompt:
        'Compose a one-minute piece for waking up: piano and soft strings, quiet at first and bright at the end.',
    },
    street: {
      kicker: 'Comic',
      title: 'The cat at the corner store',
      body: 'Four panels and a surprise',
      prompt:
        'Draw a four-panel comic about a cat that runs a corner store. The last panel brings a surprise.',
    },
    frequency: {
      kicker: 'Running',
      title: 'A beat for the last mile',
      body: 'Fast, steady, no singing',
      prompt:
        'Compose a beat for running: 160 beats per minute, steady drums, a warm bass and no vocals.',
    },
    manual: {
      kicker: 'How-to',
      title: 'A manual for a rainy Sunday',
      body: 'Seven steps to a good day in',
      prompt: 'Write a playful manual for a rainy Sunday at home, in seven short steps.',
    },
    silent: {
      kicker: 'Short film',
      title: 'A film without words',
      body: 'Two strangers, one umbrella',
      prompt:
        'Make a short silent film: two strangers share one umbrella in the rain. Warm light, a slow camera.',
    },
    parallel: {
      kicker: 'What if',
      title: 'The other train',
      body: 'One small choice, another life',
      prompt:
        'Write a short story about the life I would have had if I had taken the other train that day.',
    },
    echo: {
      kicker: 'The news',
      title: 'The week in five lines',
      body: 'What is new, in plain words',
      prompt:
        'Sum up what is new in technology this week in five plain sentences, each with why it matters.',
    },
    stranger: {
      kicker: 'A letter',
      title: 'A letter to a stranger',
      body: 'Kind words for someone on the bus',
      prompt: 'Write a short, kind letter to a stranger who sits across from me on the bus.',
    },
    fold: {
      kicker: 'Seasons',
      title: 'A year in ten seconds',
      body: 'One tree, four seasons',
      prompt:
        'Make a ten-second video of one tree through all four seasons, always seen from the same place.',
    },
    roam: {
      kicker: 'Outdoors',
      title: 'A walk with a task',
      body: 'Ten small things to look for',
      prompt: 'Write a list of ten small things to look for on a walk through any city.',
    },
    galaxy: {
      kicker: 'Night sky',
      title: 'Names for new stars',
      body: 'Twelve names, each with a story',
      prompt: 'Invent names for twelve new stars, and tell in one line how each one got its name.',
    },
  },
  categories: {
    fill: {
      coding: 'Build it',
      visual: 'Draw it',
      music: 'Compose it',
      video: 'Film it',
      manga: 'Draw it',
      notes: 'Write it',
      assistant: 'Set it up',
    },
    send: {
      coding: 'Make it an app',
      visual: 'Make it an image',
      music: 'Make it music',
      video: 'Make it a video',
      manga: 'Make it a comic',
      notes: 'Make it a text',
      assistant: 'Make it an agent',
    },
  },
  pools: {
    routeCreate: 'Open studio',
    routeDiscover: 'Browse',
    routeInsights: 'Read intel',
    routeMarket: 'Launch app',
    brief: 'Brief',
    toastSeeded: 'Spark dropped into the studio — tweak it and go',
    keep: 'Keep it',
    kept: 'In satchel',
    toastKept: 'Kept in the satchel',
    toastReleased: 'Released back',
    undo: 'Undo',
    almanacTitle: 'Today’s spark rail',
    almanacSub: 'Three for today — the dome shows the first',
    almanacMore: 'Reshuffle',
    almanacSheetSub: 'Pick the road you want',
    capsuleToastLaunched: 'Plan sent to the studio',
    tooLong: 'This prompt is too long for the satchel',
  },
});
