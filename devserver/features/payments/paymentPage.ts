import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { formatShekels } from '@/features/coupons/purchase/shekels';
import type { PaymentPageMessage } from '@/features/payments/contract';
import { vendorPage } from '../../content/vendorPage';
import { slice, type World } from '../../world';

interface Payment {
  shekels: number;
  /** Delivers what was paid for, and says what the page tells the app. */
  complete(lastFourDigits: string): PaymentPageMessage;
}

const DECLINED: PaymentPageMessage = { isSuccess: 0 };
export const TEST_CARD = '4580 0000 0000 4242';

const openPaymentsOf = slice((_world: World) => new Map<string, Payment>());

/** Every sum that a card was charged, in order. */
export const chargesOf = slice((_world: World): number[] => []);

/** Prepares a page that can be paid on once, and returns its address. */
export function openPayment(world: World, payment: Payment): string {
  const id = randomUUID();
  openPaymentsOf(world).set(id, payment);
  return `${world.origin}/vendors/payments/${id}`;
}

const page = (body: unknown) => vendorPage('Test payment', body);

const form = ({ shekels }: Payment) =>
  page(
    html`<h1>₪${formatShekels(shekels)}</h1>
      <p>A test payment. No money moves.</p>
      <form method="post">
        <label>Card number <input name="card" value="${TEST_CARD}" readonly /></label>
        <button class="main" name="outcome" value="pay">Pay</button>
        <button name="outcome" value="decline">Decline the card</button>
      </form>`,
  );

const receipt = (message: PaymentPageMessage) =>
  page(
    html`<h1 data-message="${JSON.stringify(message)}">${message.isSuccess ? 'Paid' : 'Not paid'}</h1>
      <script>
        const text = document.querySelector('h1').dataset.message;
        window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
      </script>`,
  );

/** Stands in for the payment service's hosted page. */
export function servePaymentPages(routes: Hono, world: World): void {
  routes.get('/payments/:id', (context) => {
    const payment = openPaymentsOf(world).get(context.req.param('id'));
    return context.html(payment ? form(payment) : receipt(DECLINED));
  });
  routes.post('/payments/:id', async (context) => {
    const { outcome } = await context.req.parseBody();
    const id = context.req.param('id');
    const payment = openPaymentsOf(world).get(id);
    openPaymentsOf(world).delete(id);
    if (!payment || outcome !== 'pay') return context.html(receipt(DECLINED));
    const message = payment.complete(TEST_CARD.slice(-4));
    if (message.isSuccess) chargesOf(world).push(payment.shekels);
    return context.html(receipt(message));
  });
}
