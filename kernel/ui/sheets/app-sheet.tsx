import { type SheetContent, SheetPanel } from './sheet-panel';
import { sheetStyles as styles } from './sheet-styles';
import { SurfaceWindow } from './surface-window';
import { useSurfaceLife } from './use-surface-life';

export interface AppSheetProps extends SheetContent {
  visible: boolean;
  /** The sheet has closed, or must make room for another surface: `visible` has to turn false. */
  onClose: () => void;
  /** The sheet has left the screen, whoever closed it. */
  onExited?: () => void;
}

/** A panel over the screen, for a task that does not leave it. */
export function AppSheet({ visible, onClose, onExited, ...content }: AppSheetProps) {
  const life = useSurfaceLife({ visible, onClose, onExited, enterMs: 280, exitMs: 220 });
  const { title, onBack, placement } = content;
  return (
    <SurfaceWindow
      life={life}
      title={title}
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
