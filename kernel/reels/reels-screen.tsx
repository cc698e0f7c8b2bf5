import { useI18n } from '@/kernel/i18n/locale-hooks';
import { REELS_COPY_DICT } from '@/kernel/i18n/modules/reels/reels-copy';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function KernelReelsScreen() {
  return <EmptyStackScreen title={useI18n().t(REELS_COPY_DICT.headerTitle)} icon="play" />;
}
