/*
 * Draws two buttons that lead away from the sheet: one to the create studio with a prompt built
 * from the piece, one to the assistant with a question about it. Both pass onClose and their own
 * opening step to closeThenOpen instead of opening anything directly.
 */
import { StyleSheet, View } from 'react-native';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import { WideButton } from '@/kernel/creation/wide-button';
import { createCategoryForContent } from '@/kernel/explore/assembly/studio-category';
import { formatExtendCreationPrompt } from '@/kernel/explore/extend-prompt';
import { cutText } from '@/kernel/i18n/cut-text';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { space } from '@/kernel/ui/theme/tokens';
import type { DetailView } from './detail-view';

interface DetailLeadRowProps {
  view: DetailView;
  /**
   * Null until the server has answered. The view is filled from the list by then, so both buttons
   * already work.
   */
  content: DiscoverContent | null;
  onClose: () => void;
}

/** The studio leaves out a longer prompt whole. */
const PROMPT_MAX = 2000;

/** Where a piece leads: to something like it, or to a talk about it. */
export function DetailLeadRow({ view, content, onClose }: DetailLeadRowProps) {
  const { surface } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const copy = useTexts(EXPLORE_TEXTS).detail;
  const locale = useLocale();
  const { piece, body, form, mediaUrl, author } = view;
  const { title, meta } = piece;
  // Only one button stands out: the one that opens the work itself, if there is one.
  const isOpened = form === 'app' || mediaUrl !== null;

  function create() {
    // Without content, the kind and channel are undefined and only the title and meta are left to
    // choose a category by.
    const category = createCategoryForContent(content?.kind, content?.channel, title, meta);
    // `||` rather than `??`, because an empty meta or body must be passed over too.
    const prompt = formatExtendCreationPrompt(locale, title, meta || body || title);
    // The cut comes after formatting, so the limit also covers what the formatter adds around the
    // piece's own words.
    openCreateStudio(category, cutText(prompt, PROMPT_MAX), copy.inspirationLoaded);
  }

  function ask() {
    // Without an author the subtitle key is left out altogether. The prompts are spread into a new
    // array, so the context does not hold the one from the text table.
    const context = {
      title,
      ...(author && { subtitle: author }),
      prompts: [...copy.assistantPrompts],
    };
    openAssistant(copy.analyzePrompt(title), { send: true, context });
  }

  return (
    <View style={styles.row}>
      <WideButton
        icon="wand"
        weight={isOpened ? 'offer' : 'call'}
        label={surface.goCreate}
        onPress={() => closeThenOpen(onClose, create)}
      />
      <WideButton
        icon="robot"
        weight="offer"
        label={home.railAgent}
        onPress={() => closeThenOpen(onClose, ask)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
