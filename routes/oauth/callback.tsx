/*
 * Binds the path `/oauth/callback` to the screen that handles the return.
 */
import { OauthCallbackScreen } from '@/kernel/sign-in/provider/oauth-callback-screen';

export default OauthCallbackScreen;
