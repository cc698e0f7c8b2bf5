/*
 * Draws one picture component in many states: different fits, an empty address, a picture that
 * fails, a deferred one and small sizes. The pictures are SVG drawings built in code as data
 * addresses, so they need no network. Below them a wide frame holds a single picture that two
 * buttons control, one swapping its address and one switching it between active and released.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Builds a gradient between two colours with a pale circle on it. The markup has to be encoded,
 * because a bare # in a colour or in url(#g) would start the fragment of the address and cut the
 * drawing off there.
 */
const drawing = (from: string, to: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="160" height="90" fill="url(#g)"/><circle cx="118" cy="30" r="14" fill="#fff" opacity=".8"/></svg>`,
  )}`;

const COVER = drawing('#6366F1', '#22D3EE');
const OTHER = drawing('#FB7185', '#FBBF24');
/**
 * Has the form of a data address, but its content is no PNG, so it fails on decoding. That differs
 * from the empty address, where there is nothing to load at all.
 */
const MISSING = 'data:image/png,broken';

export function ImagesGallery() {
  // Swaps the address on the same mounted picture, since nothing gives it a new key. The frame
  // therefore shows a change of picture and not a fresh mount.
  const [other, setOther] = useState(false);
  // Passed on as a prop while the picture stays in the tree with its address. The button's label
  // is taken from the same value, so the two can't disagree.
  const [active, setActive] = useState(true);
  return (
    <AppSection flush title="Pictures" subtitle="Each box has its size before anything has loaded">
      <View style={styles.row}>
        <Shown name="cover">
          <AppImage uri={COVER} label="A sun over the sea" />
        </Shown>
        <Shown name="contain">
          <AppImage uri={COVER} contentFit="contain" />
        </Shown>
        <Shown name="fill">
          <AppImage uri={COVER} contentFit="fill" />
        </Shown>
        <Shown name="no address">
          <AppImage uri="" />
        </Shown>
        <Shown name="failed">
          <AppImage uri={MISSING} fallbackIcon="music" label="A cover that is not there" />
        </Shown>
        <Shown name="deferred">
          <AppImage uri={COVER} defer deferMs={600} />
        </Shown>
        <Shown name="round">
          <AppImage uri={OTHER} width={48} height={48} radius={radius.pill} />
        </Shown>
        <Shown name="small">
          <AppImage width={20} height={20} radius={6} />
        </Shown>
      </View>
      <View style={styles.frame}>
        <AppImage fill uri={other ? OTHER : COVER} active={active} label="A wide cover" />
      </View>
      <AppButton variant="ghost" label="Another picture" onPress={() => setOther(!other)} />
      <AppButton
        variant="ghost"
        label={active ? 'Release the picture' : 'Show the picture'}
        onPress={() => setActive(!active)}
      />
    </AppSection>
  );
}

function Shown({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.shown}>
      {children}
      <AppText size="caption" tone="muted">
        {name}
      </AppText>
    </View>
  );
}

/**
 * The wide picture fills its parent, so the frame has to supply the height of 180. The hidden
 * overflow is what cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  shown: { gap: space.xs, alignItems: 'center' },
  frame: { height: 180, borderRadius: radius.lg, overflow: 'hidden' },
});
