import type { MessengerProfile, MessengerUser } from './messenger.types';
import { report } from './sandbox';

export type { MessengerProfile, MessengerUser };

/** "down" stored under "messenger" plays a service that refuses every call. */
async function tell(call: string, details: object = {}): Promise<void> {
  if (localStorage.getItem('messenger') === 'down') throw new Error('The support messenger is not available');
  report({ kind: 'service', service: 'messenger', call, ...details });
}

export const messenger = {
  logIn: (user: MessengerUser) => tell('logIn', user),
  update: (profile: MessengerProfile) => tell('update', profile),
  open: () => tell('open'),
  openArticle: (id: string) => tell('openArticle', { id }),
  openCollections: (ids: string[]) => tell('openCollections', { ids }),
  presentCarousel: (id: string) => tell('presentCarousel', { id }),
  logOut: () => tell('logOut'),
};
