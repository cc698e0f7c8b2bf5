/*
 * Runs the embeddable assistant the way a host app would. The provider gets the server address,
 * the session token, the models, the colors and a store for its threads, and the button, the panel
 * and the host's own buttons all work through it. Whether the panel is open is held here and
 * passed down, and the provider reports changes back. Threads are written to the device as JSON
 * and read from there again.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAssistantEmbed } from '@/kernel/assistant/embed/providers/embed-state';
import { KitEmpty } from '@/kernel/assistant/embed/ui/empty';
import { KitFab } from '@/kernel/assistant/embed/workbench/embed-button';
import { AssistantPanel } from '@/kernel/assistant/embed/workbench/embed-panel';
import { AssistantProvider } from '@/kernel/assistant/embed/workbench/embed-provider';
import type { AssistantPersistence } from '@/kernel/assistant/kit/providers/runtime';
import { getAppEnv } from '@/kernel/env/app-env';
import { parseJson } from '@/kernel/net/parse-json';
import { sessionToken } from '@/kernel/session/session-store';
import { readKv, setKv } from '@/kernel/storage/kv-store';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The one place both load and save use; changing it leaves threads saved before out of reach.
 */
const KEY = 'gallery.assistant';

const MODELS = [
  { id: 'deepseek-chat', kind: 'general' },
  { id: 'deepseek-reasoner', kind: 'reasoning' },
] as const;

const persist: AssistantPersistence = {
  // Tells three outcomes apart: a failed read throws, an empty place gives null, and anything else
  // is parsed.
  async load() {
    const { failed, text } = await readKv(KEY);
    // Without this, a failed read could pass for a device that has no threads yet.
    if (failed) throw new Error('The device could not be read');
    // The cast only names the type and checks nothing at run time, so the stored text has to keep
    // the shape that save wrote.
    return text === null ? null : (parseJson(text) as Awaited<ReturnType<typeof persist.load>>);
  },
  async save(threads) {
    await setKv(KEY, JSON.stringify(threads));
  },
};

/** A host of its own for the assistant that others can put into their apps. */
export function WorkbenchGallery({ head }: { head: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AssistantProvider
      hostAppId="gallery"
      baseUrl={getAppEnv().apiBaseUrl}
      getToken={sessionToken}
      locale="en"
      models={MODELS}
      persist={persist}
      tokens={{ colors: useColors() }}
      copy={{ assistant: { title: 'Guide' } }}
      open={isOpen}
      onOpenChange={setIsOpen}
    >
      <View style={styles.page}>
        {head}
        <HostButtons />
        <KitEmpty title="A host’s own page" body="The assistant waits in the corner." />
        {/* The app's own button has the other corner. */}
        <KitFab position="bottom-left" />
      </View>
      <AssistantPanel position="bottom-left" />
    </AssistantProvider>
  );
}

/**
 * A component of its own because the hook needs the provider above it; WorkbenchGallery renders
 * that provider and so can't call the hook itself.
 */
function HostButtons() {
  const { ask, open } = useAssistantEmbed();
  return (
    <>
      <AppButton label="Ask about trains" onPress={() => ask('Which train is the fastest?')} />
      <AppButton
        label="Open with this page"
        variant="ghost"
        onPress={() =>
          open({ title: 'Timetable', prompts: ['When does it leave?', 'Where do I change?'] })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.md, padding: space.lg },
});
