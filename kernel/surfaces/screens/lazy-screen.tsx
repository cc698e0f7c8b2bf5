import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AfterFirstFrame } from '@/kernel/ui/layout/after-first-frame';
import { columnSide } from '@/kernel/ui/layout/column';
import { AppSkeleton } from '@/kernel/ui/progress/app-skeleton';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';
import { useInSheet } from '@/kernel/ui/sheets/in-sheet';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { createLateCode, type LateCode, useLateCode } from './late-code';

type HoldKind = 'lines' | 'shelf' | 'none';

export interface LazyScreen<Props = object> {
  (props: Props): ReactNode;
  /** Fetches the code ahead: the screen then shows at once. */
  load(): Promise<unknown>;
}

export interface LazyOptions {
  hold?: HoldKind;
  /** For a part of a screen, which has a ground and margins already. */
  isPart?: boolean;
}

/** A screen, or the body of a sheet, whose code is fetched when it first shows, with a placeholder until then. */
export function lazyScreen<Props extends object = object>(
  fetch: () => Promise<ComponentType<Props>>,
  { hold = 'lines', isPart = false }: LazyOptions = {},
): LazyScreen<Props> {
  const code = createLateCode(fetch);
  const draw = (props: Props) => (
    <LateScreen code={code} hold={hold} isPart={isPart} props={props} />
  );
  return Object.assign(draw, { load: code.load });
}

interface LateScreenProps<Props> {
  code: LateCode<ComponentType<Props>>;
  hold: HoldKind;
  isPart: boolean;
  props: Props;
}

function LateScreen<Props extends object>({ code, hold, isPart, props }: LateScreenProps<Props>) {
  const { value: Screen, misses, fetchAgain } = useLateCode(code);
  if (Screen) return <Screen {...props} />;
  if (misses > 0) return <MissedView isPart={isPart} onRetry={fetchAgain} />;
  return hold === 'none' ? null : <HoldView isPart={isPart} hold={hold} />;
}

interface HoldViewProps {
  isPart: boolean;
  hold: Exclude<HoldKind, 'none'>;
}

function HoldView({ isPart, hold }: HoldViewProps) {
  const { holdLabel } = useTexts().apps;
  return (
    <View style={useFrame(isPart)}>
      <AfterFirstFrame>
        {hold === 'shelf' ? (
          <AppShelfSkeleton label={holdLabel} />
        ) : (
          <AppSkeleton label={holdLabel} />
        )}
      </AfterFirstFrame>
    </View>
  );
}

interface MissedViewProps {
  isPart: boolean;
  onRetry: () => Promise<void>;
}

function MissedView({ isPart, onRetry }: MissedViewProps) {
  const { unreachedTitle, unreachedBody, backHome } = useTexts().common;
  const goHome = () => navigateScreen('/');
  return (
    <View style={useFrame(isPart)}>
      <SignedEmpty
        title={unreachedTitle}
        body={unreachedBody}
        icon="refresh"
        onRetry={onRetry}
        altLabel={backHome}
        // A sheet has its own way out.
        onAlt={useInSheet() ? undefined : goHome}
      />
    </View>
  );
}

/** The style of the placeholder. Sheets and parts of a screen have a ground and margins already. */
function useFrame(isPart: boolean) {
  const { bg } = useColors();
  const inSheet = useInSheet();
  const side = columnSide(useWindowDimensions().width);
  if (inSheet || isPart) return styles.inSheet;
  return [styles.screen, { backgroundColor: bg, paddingHorizontal: side + space.lg }];
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: space.md, paddingTop: space.xl },
  inSheet: { minHeight: 240, gap: space.md, paddingTop: space.sm },
});
