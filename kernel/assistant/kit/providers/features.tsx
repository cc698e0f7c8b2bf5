/*
 * Settles which parts of the assistant are switched on for a subtree. A provider starts from the
 * set around it or, given a preset, from one of two fixed sets, and lays its patch of single flags
 * over that. Readers get the finished set from context, and the full one where no provider stands
 * above them.
 */
import { createContext, type ReactNode, use } from 'react';

export interface AssistantFeatures {
  history: boolean;
  models: boolean;
  threads: boolean;
  contextBanner: boolean;
  voice: boolean;
  media: boolean;
  preview: boolean;
  /** The floating button. */
  fab: boolean;
  feedback: boolean;
}

export type AssistantFeaturePatch = { [Feature in keyof AssistantFeatures]?: boolean | null };

const FULL: AssistantFeatures = {
  history: true,
  models: true,
  threads: true,
  contextBanner: true,
  voice: true,
  media: true,
  preview: true,
  fab: true,
  feedback: true,
};

const LITE: AssistantFeatures = {
  history: false,
  models: false,
  threads: false,
  contextBanner: true,
  voice: false,
  media: false,
  preview: false,
  fab: true,
  feedback: false,
};

const FeaturesContext = createContext<AssistantFeatures>(FULL);

interface AssistantFeaturesProviderProps {
  /** "lite", or the full set. With one, what holds around does not count. */
  preset?: string | null;
  features?: AssistantFeaturePatch | null;
  children?: ReactNode;
}

/** Says which parts of the assistant exist below it. */
export function AssistantFeaturesProvider({
  preset,
  features,
  children,
}: AssistantFeaturesProviderProps) {
  const around = useAssistantFeatures();
  const resolved =
    preset == null
      ? applyFeaturePatch(around, features)
      : resolveAssistantFeatures(preset, features);
  return <FeaturesContext value={resolved}>{children}</FeaturesContext>;
}

export function useAssistantFeatures(): AssistantFeatures {
  return use(FeaturesContext);
}

export function resolveAssistantFeatures(
  preset?: string | null,
  patch?: AssistantFeaturePatch | null,
): AssistantFeatures {
  // Any preset but "lite" gives the full set, a missing or misspelt one included.
  return applyFeaturePatch(preset === 'lite' ? LITE : FULL, patch);
}

export function applyFeaturePatch(
  base: AssistantFeatures,
  patch?: AssistantFeaturePatch | null,
): AssistantFeatures {
  // The base itself goes back, so the context value stays the same object and gives readers no
  // cause to draw again.
  if (!patch) return base;
  // False is an answer here, null and undefined are not: over the lite set, history true switches
  // history on, while media null leaves it off.
  return {
    history: patch.history ?? base.history,
    models: patch.models ?? base.models,
    threads: patch.threads ?? base.threads,
    contextBanner: patch.contextBanner ?? base.contextBanner,
    voice: patch.voice ?? base.voice,
    media: patch.media ?? base.media,
    preview: patch.preview ?? base.preview,
    fab: patch.fab ?? base.fab,
    feedback: patch.feedback ?? base.feedback,
  };
}
