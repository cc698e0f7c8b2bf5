import { cutText } from '@/kernel/i18n/cut-text';

/** What a message of the assistant is made of. Whatever came from outside has been checked. */
export type ImBlock =
  ImTextBlock | ImOptionsBlock | ImCardBlock | ImMiniappBlock | ImProgressBlock | ImConfirmBlock;

/** Never empty. */
export type ImPayload = ImBlock[];

interface ImTextBlock {
  type: 'text';
  markdown: string;
}

export interface ImOptionsBlock {
  type: 'options';
  prompt?: string;
  items: ImOption[];
}

export interface ImOption {
  id: string;
  label: string;
}

interface ImCardBlock {
  type: 'card';
  title: string;
  summary?: string;
  action?: ImCardAction;
}

/** Leads to an app, or else to a link. */
export type ImCardAction = { label: string; appId: string } | { label: string; href: string };

export interface ImMiniappBlock {
  type: 'miniapp';
  title: string;
  appId?: string;
  /** A task for the app, or the name of one. Whoever runs it checks it. */
  ghostScript?: object;
  taskPrompt?: string;
}

interface ImProgressBlock {
  type: 'progress';
  title: string;
  status?: string;
  /** From 0 to 1. */
  progress?: number;
  /** The user's job that it tells of, and follows. */
  jobId?: string;
}

interface ImConfirmBlock {
  type: 'confirm';
  title: string;
  body?: string;
  accept?: string;
  reject?: string;
}

export const LONGEST_MARKDOWN = 32_000;

export function textBlock(text: string): ImTextBlock {
  return { type: 'text', markdown: cutText(text.trim(), LONGEST_MARKDOWN) };
}

/** For the words around a block; nothing for blank ones. */
export function textBlocks(text: string): ImTextBlock[] {
  return text.trim() === '' ? [] : [textBlock(text)];
}
