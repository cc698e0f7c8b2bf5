/*
 * Gives the accent colours for a mood, and for dark surfaces a ground and a muted surface as well.
 * In the dark, "auto" takes its accents from the phase, while the other moods have fixed ones. In
 * the light the phase plays no part, so "auto" has a fixed entry too.
 */
import type { WonderMood } from './mood';
import { type ThreeColors, type WonderPhase, wonderPhaseTint } from './phase';

export interface MoodPalette {
  accent: string;
  accentSoft: string;
  cool: ThreeColors;
}

interface DarkPalette extends MoodPalette {
  bg: string;
  surfaceMuted: string;
}

/**
 * The key type leaves out "auto", so darkPalette must deal with it before looking here.
 */
const DARK: Readonly<Record<Exclude<WonderMood, 'auto'>, DarkPalette>> = {
  aurora: {
    accent: '#2DD4BF',
    accentSoft: '#0D9488',
    cool: ['#2DD4BF', '#38BDF8', '#8B7CFF'],
    bg: '#061314',
    surfaceMuted: '#0E1F22',
  },
  nebula: {
    accent: '#8B7CFF',
    accentSoft: '#6D5DF6',
    cool: ['#8B7CFF', '#38BDF8', '#22D3EE'],
    bg: '#0B0818',
    surfaceMuted: '#18152E',
  },
  prism: {
    accent: '#38BDF8',
    accentSoft: '#0284C7',
    cool: ['#38BDF8', '#22D3EE', '#8B7CFF'],
    bg: '#06101D',
    surfaceMuted: '#101B2E',
  },
};

const LIGHT: Readonly<Record<WonderMood, MoodPalette>> = {
  auto: {
    accent: '#4F46E5',
    accentSoft: '#4338CA',
    cool: ['#4F46E5', '#0284C7', '#0D9488'],
  },
  aurora: {
    accent: '#0D9488',
    accentSoft: '#0F766E',
    cool: ['#0D9488', '#0284C7', '#6366F1'],
  },
  nebula: {
    accent: '#6366F1',
    accentSoft: '#4F46E5',
    cool: ['#6366F1', '#0284C7', '#0891B2'],
  },
  prism: {
    accent: '#0284C7',
    accentSoft: '#0369A1',
    cool: ['#0284C7', '#0891B2', '#6366F1'],
  },
};

export function darkPalette(mood: WonderMood, phase: WonderPhase): DarkPalette {
  if (mood !== 'auto') return DARK[mood];
  const cool = wonderPhaseTint(phase);
  // By day the accent is thus #38BDF8 and the soft one #7C8CFF; ground and muted surface are the
  // same in all phases.
  return { accent: cool[0], accentSoft: cool[1], cool, bg: '#0A0B12', surfaceMuted: '#171A24' };
}

export function lightPalette(mood: WonderMood): MoodPalette {
  return LIGHT[mood];
}
