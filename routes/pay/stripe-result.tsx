/*
 * Gives Stripe results a path and screen apart from `/pay/result`.
 */
import { StripeResultScreen } from '@/kernel/payments/stripe-result-screen';

export default StripeResultScreen;
