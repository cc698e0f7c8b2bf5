/*
 * Answers with a brief for the day and with a list of agents, both taken from one record that
 * begins with the constants here. The handlers read that record at each request, so a steered list
 * shows in the next answer. Nothing is changed by a request.
 */
import { Hono } from 'hono';
import { found } from '../http.ts';
import type { Platform } from '../platform.ts';

const BRIEF = [
  {
    id: 'd1',
    title: 'Plan the week',
    body: 'Three things have been open since Monday.',
    tag: 'Focus',
  },
  { id: 'd2', title: 'Read for ten minutes', body: 'The essay you saved is a short one.' },
  { id: 'd3', title: 'Rain from four', body: 'Take the earlier tram if you can.', tag: 'Weather' },
  { id: 'job_a1', title: 'Night song', body: 'A quiet song for the night, made yesterday.' },
  { id: 'd5', title: 'Mira’s birthday', body: 'It is on Friday. She likes seeds and maps.' },
  { id: 'd6', title: 'A calm evening', body: 'Nothing is planned after six.' },
  { id: 'd7', title: 'Two new recipes', body: 'Both take less than half an hour.', tag: 'Kitchen' },
];

/**
 * The entries go out as they stand, so fields that only some of them have, `progress` and
 * `lab_id`, are simply absent from the others.
 */
const AGENTS = [
  { id: 'cap.research', name: 'Research', summary: 'Finds sources and sums them up', progress: 40 },
  { id: 'cap.writing', name: 'Writing', summary: 'Turns notes into a draft', progress: 70 },
  // Three of them have a game in the app's lab.
  {
    id: 'cap.food',
    lab_id: 'food-scan',
    name: 'Kitchen scout',
    summary: 'Names what a dish tastes of',
  },
  {
    id: 'cap.time',
    lab_id: 'time-machine',
    name: 'Time guide',
    summary: 'Answers from another year',
  },
  {
    id: 'cap.hero',
    lab_id: 'retro-rpg',
    name: 'Hero maker',
    summary: 'Finds the hero in you',
  },
];

/** What the day brings Ana, and what the platform's agents can do. Guests are answered too. */
export function today(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('today', { brief: BRIEF, agents: AGENTS });

  for (const path of ['/api/v1/dayflow/brief', '/v1/today/summary']) {
    service.get(path, (context) => {
      // An account that is missing or is not Ana's gets an empty list and no refusal.
      const account = platform.accounts.behind(context.req.header('authorization'));
      return found(context, { items: account?.username === 'ana' ? wish.brief : [] });
    });
  }

  service.get('/api/v1/mobile/capabilities', (context) => {
    // `limit=2` sends the first two agents with a `count` of 2: it counts what is sent, not what
    // there is. Without the parameter, up to 20 are sent.
    const limit = Number(context.req.query('limit') ?? 20);
    const items = wish.agents.slice(0, limit).map((definition) => ({ envelope: { definition } }));
    return found(context, { items, count: items.length, next_cursor: null });
  });
  return service;
}
