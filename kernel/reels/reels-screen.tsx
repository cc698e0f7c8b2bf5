import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { REELS_TEXTS } from '@/kernel/i18n/english/reels';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useIsInFront, useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { useAppSearchParams } from '@/kernel/nav/route-hooks';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { ReelPage } from './reel-page';
import { firstReel, reelRows } from './reel-rows';

/** After that long without a move the pager has come to rest. */
const AT_REST_MS = 120;

/** Apps that show themselves, one a page. */
export function KernelReelsScreen() {
  useScreenBackFallback('/');
  const { headerTitle } = useTexts(REELS_TEXTS);
  const reels = reelRows(useTexts(BUILTIN_PAGES_TEXTS));
  const params = useAppSearchParams();
  const [front, setFront] = useState(() => firstReel(params, reels));
  const isInFront = useIsInFront();
  const { scroller, height, show, ...pager } = usePager(front, setFront);

  return (
    <AppScreen>
      <AppHeader title={headerTitle} onBack={() => backScreen('/')} />
      <View style={styles.fill} onLayout={pager.onLayout}>
        {height > 0 && (
          <ScrollView
            ref={scroller}
            pagingEnabled
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={32}
            keyboardShouldPersistTaps="handled"
            onScroll={pager.onScroll}
            onContentSizeChange={pager.align}
          >
            {reels.map((reel, at) => (
              <ReelPage
                key={reel.appId}
                reel={reel}
                height={height}
                isOn={isInFront && at === front}
                onNext={reels[at + 1] && (() => show(at + 1))}
              />
            ))}
          </ScrollView>
        )}
      </View>
    </AppScreen>
  );
}

/** Pages as high as the screen allows, of which one is in front. */
function usePager(front: number, setFront: (at: number) => void) {
  const [height, setHeight] = useState(0);
  const scroller = useRef<ScrollViewInstance>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  const show = (at: number, animated = true) =>
    scroller.current?.scrollTo({ y: at * height, animated });
  return {
    height,
    scroller,
    show,
    /** Shows the same page again after the height has changed, as it does with the keyboard. */
    align: () => show(front, false),
    onLayout({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) {
      setHeight(Math.floor(nativeEvent.layout.height));
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const at = Math.round(nativeEvent.contentOffset.y / height);
      clearTimeout(rest.current);
      // Wait until scrolling has stopped: otherwise the page would be removed while it can still be seen.
      rest.current = setTimeout(() => setFront(at), AT_REST_MS);
    },
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
