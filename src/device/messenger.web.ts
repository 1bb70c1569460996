/*
 * Plays the support messenger in a browser. Calls go through `tell`, which reports them or refuses
 * them all; those that would open something on a phone then show a note instead.
 */
import { showNote } from './browserPanel';
import type { MessengerProfile, MessengerUser } from './messenger';
import { report } from './sandbox';

/** "down" stored under "messenger" plays a service that refuses every call. */
async function tell(call: string, details: object = {}): Promise<void> {
  // Thrown inside an async function, so callers get a rejected promise, as from the real service.
  if (localStorage.getItem('messenger') === 'down') throw new Error('The support messenger is not available');
  report({ kind: 'service', service: 'messenger', call, ...details });
}

async function show(call: string, what: string, details?: object) {
  // When the service is down this rejects, and no note appears.
  await tell(call, details);
  showNote(`On a phone the support messenger shows ${what} here.`);
}

export const messenger = {
  logIn: (user: MessengerUser) => tell('logIn', user),
  update: (profile: MessengerProfile) => tell('update', profile),
  open: () => show('open', 'your conversations'),
  openArticle: (id: string) => show('openArticle', `help article ${id}`, { id }),
  openCollections: (ids: string[]) => show('openCollections', `help collection ${ids.join(', ')}`, { ids }),
  presentCarousel: (id: string) => show('presentCarousel', `the pages of carousel ${id}`, { id }),
  logOut: () => tell('logOut'),
};
