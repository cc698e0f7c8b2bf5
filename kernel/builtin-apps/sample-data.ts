import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { textsIn } from '@/kernel/i18n/texts';

// What a new user finds in an app that would otherwise be empty. Each call makes new records, which its caller may
// change. Without a language they are in English, whatever the app's own is.

export interface SampleExpense {
  id: string;
  title: string;
  amount: number;
  payer: string;
}

interface SampleFamilyMember {
  id: string;
  gen: string;
  name: string;
  desc: string;
}

export interface SampleTodo {
  id: string;
  text: string;
  done: boolean;
}

const AMOUNTS = [840, 1200, 480];

export function getInitialSplitMembers(locale?: string | null): string[] {
  return [...samplesIn(locale).members];
}

export function getInitialExpenses(locale?: string | null): SampleExpense[] {
  const { members, expenses } = samplesIn(locale);
  return AMOUNTS.map((amount, at) => ({
    id: `${at + 1}`,
    title: expenses[at] ?? '',
    amount,
    payer: members[at] ?? `Member ${at + 1}`,
  }));
}

export function getInitialFamilyMembers(locale?: string | null): SampleFamilyMember[] {
  const { generations, generationNames, generationNotes } = samplesIn(locale);
  return generations.map((gen, at) => ({
    id: `${at + 1}`,
    gen,
    name: generationNames[at] ?? '',
    desc: generationNotes[at] ?? '',
  }));
}

export function getInitialVoiceTodos(locale?: string | null): SampleTodo[] {
  return samplesIn(locale).todos.map((text, at) => ({ id: `${at + 1}`, text, done: at === 1 }));
}

function samplesIn(locale: string | null | undefined) {
  return textsIn(locale ?? 'en', BUILTIN_PAGES_TEXTS).sandboxes.samples;
}
