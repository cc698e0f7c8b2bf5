import type { Account } from './accounts.ts';
import { productNamed } from './products.ts';
import type { Purses } from './purses.ts';

/** As the pay gateway sends it. */
interface Order {
  id: number;
  out_trade_no: string;
  status: 'created' | 'pending' | 'paid';
  channel: string;
  /** "credits.5000", "vip.pro.month" */
  product_id: string;
  created_at: string;
}

const DAY_MS = 86_400_000;
/** The phones' own stores take their share, and give half of the bonus. */
const STORES = ['google', 'apple'];

/** What people have ordered for money, and what they get for it. */
export class Orders {
  private readonly purses: Purses;
  /** By user name, the newest first. */
  private readonly orders = new Map<string, Order[]>();
  private last = 7000;

  constructor(purses: Purses) {
    this.purses = purses;
    this.add('ana', 'google', 'credits.5000', 'paid', 22);
    this.add('ana', 'stripe', 'vip.pro.month', 'paid', 9);
    this.add('ana', 'stripe', 'credits.15000', 'pending', 1);
  }

  of({ username }: Account): readonly Order[] {
    return this.orders.get(username) ?? [];
  }

  /** What a web cashier has sold keeps the cashier's number for it. */
  create({ username }: Account, channel: string, productId: string, tradeNumber?: string): Order {
    const order = this.add(username, channel, productId, 'created');
    if (tradeNumber) order.out_trade_no = tradeNumber;
    return order;
  }

  /** Hands over what was paid for, once. False for a product that does not exist. */
  settle(account: Account, order: Order): boolean {
    if (order.status === 'paid') return true;
    const share = STORES.includes(order.channel) ? 0.5 : 1;
    const product = productNamed(order.product_id);
    if (!product) return false;
    if ('tier' in product) {
      const { tier, period } = product;
      const days = period === 'yearly' ? 365 : 30;
      this.purses.of(account).membership = {
        tier,
        status: 'active',
        period,
        renews_at: new Date(Date.now() + days * DAY_MS).toISOString(),
      };
    }
    const bought = 'credits' in product ? product.credits : 0;
    const credits = bought + product.bonus_credits * share;
    this.purses.move(account, 'credit', credits, bought ? 'recharge' : 'vip_bonus');
    order.status = 'paid';
    return true;
  }

  private add(
    username: string,
    channel: string,
    product_id: string,
    status: Order['status'],
    daysAgo = 0,
  ): Order {
    this.last += 1;
    const order: Order = {
      id: this.last,
      out_trade_no: `OT-${this.last}`,
      status,
      channel,
      product_id,
      created_at: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    };
    this.orders.set(username, [order, ...(this.orders.get(username) ?? [])]);
    return order;
  }
}
