/*
 * Shows a row for each recommended app, with a button that opens it. The first list is there at
 * the first render, and a personal one replaces it when its promise resolves with at least one
 * app. A change of language or account asks again, and an answer to the earlier question is
 * dropped. The rows hold no state and draw what their card says.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import {
  getInitialRecommendedApps,
  getPersonalizedRecommendedApps,
  type RecommendedAppCard,
} from '@/kernel/assistant/app-picks/assistant-app-list';
import { openOfferedApp } from '@/kernel/assistant/im/open-offered-app';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** A few apps to try at once: what everybody is offered, until it is known what this user likes. */
export function AssistantAppCard() {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const locale = useLocale();
  const account = useSessionIdentityKey();
  // Passed as a function, so the list is built for the first render only. After that, the cards
  // change only through the effect below.
  const [cards, setCards] = useState(() => getInitialRecommendedApps(locale));

  useEffect(() => {
    // Belongs to this run of the effect. A slow answer for the previous account finds its own flag
    // false and cannot replace the newer cards.
    let isCurrent = true;
    const isSignedIn = account !== 'guest';
    getPersonalizedRecommendedApps({ locale, isSignedIn }).then(
      (picked) => {
        // An empty answer keeps the cards that are there, so the list does not vanish. A failed
        // one does the same through the empty handler below, which also keeps the rejection from
        // going unhandled.
        if (isCurrent && picked.length > 0) setCards(picked);
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [locale, account]);

  return cards.map((card) => (
    <AppCardRow key={card.appId} card={card} tryLabel={assistant.appTry} />
  ));
}

interface AppCardRowProps {
  card: RecommendedAppCard;
  tryLabel: string;
}

/**
 * The button's label joins the common word with the title, because the visible word is the same in
 * each row and would not tell a screen reader which app it opens. An empty `reason` leaves out its
 * badge, which would otherwise show as a tinted spot without words.
 */
function AppCardRow({ card, tryLabel }: AppCardRowProps) {
  const { accent, accentSoft, border, surface } = useColors();
  const { appId, title, meta, reason, isOwner } = card;
  // Its styles come after the fixed ones in each array, so whatever they set wins.
  const stack = useStacking();
  const tint = { backgroundColor: colorAlpha(accent, 0.12) };
  return (
    <View style={[styles.row, stack.row, { borderColor: border }]}>
      <View>
        <MicroAppBadge appId={appId} title={title} size={32} />
        <View style={[styles.mark, { borderColor: border, backgroundColor: surface }]}>
          <AppIcon name={isOwner ? 'code' : 'spark'} size={10} />
        </View>
      </View>
      <View style={[styles.words, stack.words]}>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <View style={[styles.facts, stack.row]}>
          {reason !== '' && (
            <AppText tone="accent" numberOfLines={1} style={[styles.badge, tint]}>
              {reason}
            </AppText>
          )}
          <AppText size="caption" tone="muted" numberOfLines={1} style={styles.meta}>
            {meta}
          </AppText>
        </View>
      </View>
      <Touchable
        label={`${tryLabel}: ${title}`}
        onPress={() => openOfferedApp({ appId, title })}
        style={[styles.action, { backgroundColor: accentSoft }]}
      >
        <AppText size="caption" selectable={false} style={styles.actionLabel}>
          {tryLabel}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * The mark hangs 5 over the corner of the 32 wide badge, so 13 of its 18 cover it. `end` instead
 * of `right` moves it to the other side in right-to-left languages. In the line of facts `meta`
 * gives way first, since the badge does not shrink, and the 70% limit keeps a long reason from
 * taking the whole line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  mark: {
    position: 'absolute',
    bottom: -5,
    end: -5,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  meta: { flexShrink: 1 },
  badge: {
    flexShrink: 0,
    maxWidth: '70%',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 10,
    fontWeight: '700',
  },
  action: { paddingHorizontal: space.md, paddingVertical: 6, borderRadius: radius.pill },
  actionLabel: { color: '#fff', fontWeight: '700' },
});
