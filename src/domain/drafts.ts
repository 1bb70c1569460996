import type { Id } from '@/core/api';
import { createListeners } from '@/core/listeners';
import { lastAccount, sessionNumber } from '@/core/session';
import { actions, getSeller } from '@/core/store';
import { onAppState } from '@/device/appState';
import { storage } from '@/device/storage';

/** Often enough that a crash costs no more than a word, and not at each letter. */
const PAUSE = 300;

/**
 * The unsent texts of one seller, by order id, or by a name like "job 12" for what belongs to no order. Each
 * lies under a key of its own, so that writing one can't harm another, nor show a seller what somebody else wrote
 * on this phone.
 */
interface Drafts {
  session: number;
  place: Promise<string | undefined>;
  /** The empty text where a draft has gone. */
  texts: Record<string, string>;
  unsaved: Set<string>;
  timer?: ReturnType<typeof setTimeout>;
  loading?: Promise<void>;
}

const { subscribe, tell } = createListeners();
let drafts: Drafts | undefined;

async function placeOfSeller() {
  const { seller_id } = getSeller() ?? (await lastAccount());
  return seller_id ? `ordersDraftMessageList/${seller_id}/` : undefined;
}

/** What a screen holds on to stays with the seller who wrote it, even when someone else signs in. */
function ownDrafts() {
  const session = sessionNumber();
  if (drafts?.session !== session) {
    const place = placeOfSeller().catch(() => undefined);
    drafts = { session, place, texts: {}, unsaved: new Set() };
  }
  return drafts;
}

async function save(own: Drafts) {
  clearTimeout(own.timer);
  own.timer = undefined;
  const place = await own.place;
  if (!place) return;
  const orders = [...own.unsaved];
  own.unsaved.clear();
  const write = async (order: string) => {
    const text = own.texts[order];
    const saved = text ? await storage.set(place + order, text) : await storage.remove(place + order);
    if (!saved) own.unsaved.add(order);
  };
  await Promise.all(orders.map(write));
}

onAppState((state) => {
  if (state !== 'active' && drafts) void save(drafts);
});

async function load(own: Drafts) {
  const place = await own.place;
  const kept = place && (await storage.entries(place));
  if (!kept) {
    own.loading = undefined;
    return;
  }
  own.texts = { ...Object.fromEntries(kept), ...own.texts };
  tell();
}

/**
 * What was typed on behind a text while that was on its way. Whoever changed the text itself, from "Ok" to
 * "Okay, see you", finds it as they left it.
 */
function without(sent: string, typed: string) {
  if (!typed.startsWith(sent)) return typed;
  const rest = typed.slice(sent.length);
  if (!rest.trim()) return '';
  return /\s$/.test(sent) || /^\s/.test(rest) ? rest : typed;
}

/** Tells the orders list which orders have a draft. */
async function show(own: Drafts) {
  await (own.loading ??= load(own));
  if (own.session !== sessionNumber()) return;
  const written = Object.entries(own.texts).filter(([, text]) => text !== '');
  actions.handleOrdersMessageDraftList(Object.fromEntries(written));
}

export const loadDrafts = () => show(ownDrafts());

/** The unsent text of one order or job. */
export function draftOf(orderId: Id) {
  const own = ownDrafts();
  const order = String(orderId);
  const read = () => own.texts[order] ?? '';

  function write(text: string) {
    if (text === read()) return;
    own.texts[order] = text;
    own.unsaved.add(order);
    own.timer ??= setTimeout(() => void save(own), PAUSE);
    tell();
  }

  return {
    read,
    write,
    /** Takes out what was sent and leaves what was typed since. Wait for it: then it is gone from the device, too. */
    async sent(text: string) {
      // After a start of the app it may not have been read from the device yet.
      if (own.texts[order] === undefined) await (own.loading ??= load(own));
      write(without(text, read()));
      void show(own);
      await save(own);
    },
    /** At once, when the order closes or the text goes out. */
    async keep() {
      void show(own);
      await save(own);
    },
    subscribe,
  };
}
