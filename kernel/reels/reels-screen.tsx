import { REELS_TEXTS } from '@/kernel/i18n/modules/reels/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function KernelReelsScreen() {
  return <EmptyStackScreen title={useTexts(REELS_TEXTS).headerTitle} icon="play" />;
}
