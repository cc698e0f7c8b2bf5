import { OauthCallbackScreen } from '@/kernel/sign-in/oauth-callback-screen';

export default OauthCallbackScreen;
