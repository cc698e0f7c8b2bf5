/*
 * Binds the path `/pay/result` to the screen for a payment's result.
 */
import { PayResultScreen } from '@/kernel/payments/pay-result-screen';

export default PayResultScreen;
