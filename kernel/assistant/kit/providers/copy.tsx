import { createContext, type ReactNode, use } from 'react';
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import { zhAssistantCopy } from '@/kernel/assistant/kit/texts/zh';
import { withoutNone } from '@/kernel/net/fields';

/** A host's own texts: any keys of any section. */
export type AssistantHostCopy = {
  [Section in keyof AssistantCopyTree]?: Partial<AssistantCopyTree[Section]>;
};

const CopyContext = createContext<AssistantCopyTree | null>(null);

/** Lays a host's texts over those that hold around it. */
export function AssistantI18nProvider({
  copy,
  children,
}: {
  copy?: AssistantHostCopy | null;
  children?: ReactNode;
}) {
  const around = useAssistantCopy();
  return <CopyContext value={copy ? layCopyOver(around, copy) : around}>{children}</CopyContext>;
}

export function useAssistantCopy(): AssistantCopyTree {
  return use(CopyContext) ?? zhAssistantCopy;
}

/** For hosts whose views may stand in another’s. @public */
export function useHasAssistantCopy(): boolean {
  return use(CopyContext) !== null;
}

function layCopyOver(base: AssistantCopyTree, copy: AssistantHostCopy): AssistantCopyTree {
  return {
    common: { ...base.common, ...withoutNone(copy.common ?? {}) },
    shell: { ...base.shell, ...withoutNone(copy.shell ?? {}) },
    today: { ...base.today, ...withoutNone(copy.today ?? {}) },
    refine: { ...base.refine, ...withoutNone(copy.refine ?? {}) },
    assistant: { ...base.assistant, ...withoutNone(copy.assistant ?? {}) },
  };
}
