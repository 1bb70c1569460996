/*
 * Plays the push service in a browser. Calls such as `start` and `login` are reported to the
 * sandbox, and messages come in through `onIncoming`. One that wasn't tapped is shown as a panel
 * while `onForeground` is in effect, and its Open button calls the listeners; a tapped one goes to
 * them directly. The permission and the id are read from localStorage.
 */
import { showPanel } from './browserPanel';
import type { PushClick, PushUser } from './push';
import { onIncoming, report } from './sandbox.web';

const tell = (call: string, details: object = {}) =>
  report({ kind: 'service', service: 'push', call, ...details });
const isPermitted = () => localStorage.getItem('permission:notifications') !== 'denied';

/**
 * Serves the Open button only: tapped messages reach a listener through its own subscription, made
 * in `onClick`.
 */
const clickListeners = new Set<(event: PushClick) => void>();
const click = (additionalData: PushClick['additionalData']) =>
  clickListeners.forEach((listener) => listener({ additionalData }));

/** What takes away the notices that have come, read or not. */
let clearing: (() => void)[] = [];

export const push = {
  start: (appId: string) => tell('start', { appId }),

  async askPermission(): Promise<boolean> {
    tell('askPermission');
    return isPermitted();
  },

  isPermitted: async (): Promise<boolean> => isPermitted(),

  onForeground: (): (() => void) =>
    onIncoming('push', ({ payload, tapped }) => {
      // `onClick` hears the same message and passes it on, so a panel would offer it twice.
      if (tapped) return;
      const text = String(payload.title ?? payload.type ?? 'New message');
      const choices = [{ label: 'Open', choose: () => click(payload) }, { label: 'Dismiss' }];
      clearing.push(showPanel(text, choices));
    }),

  onClick(listener: (event: PushClick) => void): () => void {
    clickListeners.add(listener);
    const stop = onIncoming('push', ({ payload, tapped }) => tapped && listener({ additionalData: payload }));
    // Both ways to the listener have to end, or it would still hear of either panels or tapped
    // messages.
    return () => {
      clickListeners.delete(listener);
      stop();
    };
  },

  /** An empty text stored under "push:id" plays a service that has no id yet. */
  async id(): Promise<string | null> {
    const known = localStorage.getItem('push:id');
    // Compared with null, since an empty text must not lead to a new id.
    if (known !== null) return known || null;
    const id = `browser-${Math.random().toString(36).slice(2)}`;
    localStorage.setItem('push:id', id);
    return id;
  },

  login: (externalId: string) => tell('login', { externalId }),
  /** The next one to ask gets another id, as on phones. */
  logout() {
    clearing.forEach((clear) => clear());
    clearing = [];
    // An empty text stays, or the next call of `id` would make an id for a service that is meant
    // to have none.
    if (localStorage.getItem('push:id')) localStorage.removeItem('push:id');
    tell('logout');
  },
  describeUser: (user: PushUser) => tell('describeUser', { ...user }),
};
