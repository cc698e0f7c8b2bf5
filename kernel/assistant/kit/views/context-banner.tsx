/*
 * Turns a page context into a strip of pills: the page's name, the host's actions, the page's
 * questions and a close button. The same pills go into a scrolling row or, after a tap on the
 * name, into a view that wraps them. Two local flags drive this, one for the fold and one for
 * closing. Nothing here sets the closing flag back, so only a new mount shows the banner again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import {
  type AssistantPageContext,
  normalizePageContext,
} from '@/kernel/assistant/kit/providers/page-context';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitHScroll } from '@/kernel/assistant/kit/ui/h-scroll';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

export interface BannerAction {
  /**
   * Shown, read out and used as the React key, so it must differ from the labels of the other
   * actions.
   */
  label: string;
  onPress: () => void;
}

interface AssistantContextBannerProps {
  context?: AssistantPageContext | null;
  /** What can be done with the page, before its questions. */
  actions?: readonly BannerAction[];
  /** Sends a question. False says that it was not taken, as while a reply runs: the banner stays then. */
  onSend: (prompt: string) => boolean | undefined;
}

/**
 * Names the page from which the assistant was opened, and offers its questions: in one row, or all at once after a tap
 * on the name. Once closed it stays closed.
 */
export function AssistantContextBanner({ context, actions, onSend }: AssistantContextBannerProps) {
  const { assistant } = useAssistantCopy();
  // Belongs to this mount and not to a page: a new context given to the same instance doesn't
  // bring the banner back.
  const [isClosed, setIsClosed] = useState(false);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const page = normalizePageContext(context);
  // Stands after the hooks, because React needs the same hooks in the same order on each render,
  // also on those that draw nothing.
  if (!page || isClosed) return null;

  // Built once for both containers below. The fragment adds no view of its own, so each pill is a
  // direct child of its container and the container's gap applies between them. Prompts are keyed
  // by their text, so a page must not list the same question twice.
  const pills = (
    <>
      <Touchable
        label={page.title}
        expanded={isUnfolded}
        feedback="none"
        onPress={() => setIsUnfolded(!isUnfolded)}
        repeats
        style={[styles.pill, styles.page]}
        pressedStyle={styles.pressed}
      >
        <View style={styles.dot} />
        <KitText size="caption" tone="accent" numberOfLines={1} style={styles.title}>
          {page.title}
        </KitText>
      </Touchable>
      {actions?.map(({ label, onPress }) => (
        <Touchable
          key={label}
          label={label}
          feedback="none"
          onPress={onPress}
          style={[styles.pill, styles.page]}
          pressedStyle={styles.pressed}
        >
          <KitText size="caption" tone="accent" style={styles.bold}>
            {label}
          </KitText>
        </Touchable>
      ))}
      {page.prompts?.map((prompt) => (
        <Touchable
          key={prompt}
          label={prompt}
          feedback="none"
          onPress={() => {
            // Tests for exactly false, not for a falsy value: a host whose onSend returns nothing
            // has taken the question, and the banner closes. True and undefined close it, false
            // leaves it open.
            if (onSend(prompt) !== false) setIsClosed(true);
          }}
          style={[styles.pill, styles.prompt]}
          pressedStyle={styles.pressed}
        >
          <KitText size="caption">{`⚡ ${prompt}`}</KitText>
        </Touchable>
      ))}
      <Touchable
        label={assistant.bannerCollapse}
        feedback="none"
        onPress={() => setIsClosed(true)}
        style={[styles.pill, styles.close]}
        pressedStyle={styles.pressed}
      >
        <KitText size="caption" tone="muted" aria-hidden>
          ✕
        </KitText>
      </Touchable>
    </>
  );
  // The two containers are different element types, so React mounts the pills anew when the fold
  // changes. Both flags live in this component, above the containers, and survive the change.
  if (isUnfolded) return <View style={[styles.strip, styles.lines]}>{pills}</View>;
  return (
    <KitHScroll compact gap={theme.space.xs} contentContainerStyle={styles.strip}>
      {pills}
    </KitHScroll>
  );
}

/**
 * The name and the actions share the accent look of `page`; questions and the close button have
 * quieter fills. The title is capped at 140 wide, so a long page name is cut on its one line and
 * leaves room for the pills after it.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  strip: { paddingHorizontal: space.xs, paddingTop: 2, paddingBottom: 2 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 24,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  page: {
    borderColor: colorAlpha(colors.accent, 0.28),
    backgroundColor: colorAlpha(colors.accent, 0.12),
  },
  dot: { width: 6, height: 6, borderRadius: radius.pill, backgroundColor: colors.success },
  title: { maxWidth: 140, fontWeight: '700' },
  bold: { fontWeight: '700' },
  prompt: {
    borderColor: colors.border,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  close: {
    height: 24,
    borderColor: colors.border,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.5),
  },
  pressed: { opacity: 0.6 },
}));
