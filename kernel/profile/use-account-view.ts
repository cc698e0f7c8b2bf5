import { useSession } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type AccountView, accountView } from './account-view';
import { useCustomAvatar } from './avatar/custom-avatar';
import { useLiveProfile } from './live-profile';

/** Who uses the app, as it is at this moment. */
export function useAccountView(): AccountView {
  return accountView(useTexts(), useLiveProfile(), useSession(), useCustomAvatar());
}
