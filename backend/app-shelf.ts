import { BRIDGE_APP_ID } from './bridge-page.ts';
import type { Wishes } from './wishes.ts';

export interface ListedApp {
  app_id: string;
  title: string;
  subtitle?: string;
  kind_label?: string;
  domain_label?: string;
  /** Of the picture that stands for it. */
  cover?: string;
  availability?: 'available' | 'unavailable' | 'update_required';
  /** Null for an app that has no page yet, or only on the phone. */
  cdn_url?: string | null;
  price_credits?: number;
  price_usd?: number;
  creator_user_id?: string;
  updated_at?: string;
  /** Only its maker sees it. */
  is_private?: boolean;
}

const LISTED: ListedApp[] = [
  {
    app_id: 'app_0a1b2c3d4e',
    title: 'Tip Splitter',
    subtitle: 'Split a bill',
    domain_label: 'Finance',
    cover: 'tips',
    price_credits: 300,
    creator_user_id: 'u-ana',
  },
  {
    app_id: 'app_5f6a7b8c9d',
    title: 'Balcony Garden',
    subtitle: 'What to water, and when',
    domain_label: 'Home',
    cover: 'garden',
    creator_user_id: 'u-ben',
  },
  {
    app_id: 'app_2d3e4f5a6b',
    title: 'Night Sky Log',
    subtitle: 'Note what you saw',
    domain_label: 'Learning',
    cover: 'sky',
    availability: 'unavailable',
    creator_user_id: 'u-ben',
  },
  onDevice('app_smart_memo', 'Smart Memo', 'Lists that stay short', 'Productivity', 'memo'),
  onDevice('app_water_tracker', 'Water Tracker', 'A glass at a time', 'Health', 'water'),
  onDevice('app_habits', 'Habit Steps', 'One small thing a day', 'Health', 'habits'),
  onDevice('app_poster_studio', 'Poster Studio', 'A photo, a line, a poster', 'Design', 'poster'),
  onDevice('app_luzhanqi', 'Flip Chess', 'Turn a piece, take a piece', 'Games', 'chess'),
  onDevice('app_compass', 'Pocket Compass', 'Which way is north', 'Travel', 'compass'),
  {
    app_id: BRIDGE_APP_ID,
    title: 'Bridge Check',
    subtitle: 'What the app does for its pages',
    domain_label: 'Productivity',
    creator_user_id: 'u-ben',
  },
];

/** The phone has its page. */
function onDevice(
  app_id: string,
  title: string,
  subtitle: string,
  domain_label: string,
  cover: string,
): ListedApp {
  return { app_id, title, subtitle, domain_label, cover, cdn_url: null };
}

/** The micro-apps that the platform has, whoever may see them. */
export class AppShelf {
  /** The latest first. */
  readonly published: ListedApp[] = [];
  /** What an app that was built here should do, by its id. */
  readonly built = new Map<string, string>();
  private readonly wish: { apps: ListedApp[]; delayMs: number };

  constructor(wishes: Wishes) {
    // A test lists its own apps before the others; `delayMs` holds up the answers about single ones.
    this.wish = wishes('catalog', { apps: [], delayMs: 0 });
  }

  get apps(): readonly ListedApp[] {
    return [...this.wish.apps, ...this.published, ...LISTED];
  }

  find(appId: unknown): ListedApp | undefined {
    return this.apps.find(({ app_id }) => app_id === appId);
  }

  async rest(): Promise<void> {
    const { delayMs } = this.wish;
    if (delayMs) await new Promise((done) => setTimeout(done, delayMs));
  }
}
