import { Hono } from 'hono';
import { readTexts } from '../http.ts';

/** What became of a payment in the two web cashiers. No shop stands behind them yet, so nothing is paid. */
export function cashiers(): Hono {
  const service = new Hono();
  service.get('/stripe-api/session-status', (context) =>
    context.json({ status: 'success', paymentStatus: 'unpaid', statusDetail: 'open' }),
  );
  service.post('/payment/inquiryPayment', async (context) => {
    const { paymentRequestId } = await readTexts(context);
    return context.json({
      status: 'success',
      data: { paymentRequestId, paymentStatus: 'PROCESSING' },
    });
  });
  return service;
}
