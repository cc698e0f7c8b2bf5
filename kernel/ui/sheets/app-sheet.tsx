import { type SheetContent, SheetPanel } from './sheet-panel';
import { sheetStyles as styles } from './sheet-styles';
import { SurfaceWindow } from './surface-window';
import { useSurfaceLife } from './use-surface-life';

interface AppSheetProps extends SheetContent {
  visible: boolean;
  /** The sheet has closed, or must make room for another surface: `visible` has to turn false. */
  onClose: () => void;
  /** The sheet has left the screen, whoever closed it. */
  onExited?: () => void;
  /**
   * Calls `onClose` before the exit, not after it: for an owner that keeps the content and may open the sheet again
   * meanwhile.
   */
  tellsAtOnce?: boolean;
}

/** A panel over the screen, for a task that does not leave it. */
export function AppSheet({
  visible,
  onClose,
  onExited,
  tellsAtOnce = false,
  ...content
}: AppSheetProps) {
  const { title, reading = title, onBack, placement, bodyKey, isQuestion } = content;
  const ownLife = useSurfaceLife({
    visible,
    content: bodyKey,
    onClose,
    onExited,
    enterMs: 280,
    exitMs: 220,
    dropsKeyboard: tellsAtOnce,
  });
  const life = tellsAtOnce ? { ...ownLife, close: onClose } : ownLife;
  return (
    <SurfaceWindow
      life={life}
      title={reading}
      isQuestion={isQuestion}
      onRequestClose={onBack}
      scrimStyle={styles.backdrop}
      style={[styles.root, placement === 'top' ? styles.rootTop : styles.rootBottom]}
    >
      <SheetPanel life={life} {...content} />
    </SurfaceWindow>
  );
}

export function AppBottomSheet(props: AppSheetProps) {
  return <AppSheet {...props} placement="bottom" />;
}

export function AppTopSheet(props: AppSheetProps) {
  return <AppSheet {...props} placement="top" />;
}
