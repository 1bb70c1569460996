type Entry = { kind: string; [detail: string]: unknown };

interface Incoming {
  push: { payload: Record<string, unknown>; tapped: boolean };
  link: { url: string };
  /** What happens to a call at its other end. */
  line: { deed: string };
}

let queue: Entry[] = [];

/** Puts an entry into the sandbox's journal, in the order of the calls. */
export function report(entry: Entry) {
  queue.push(entry);
  if (queue.length === 1) setTimeout(flush, 0);
}

function flush() {
  const entries = queue;
  queue = [];
  navigator.sendBeacon?.('/sandbox/journal', JSON.stringify(entries));
}

let stream: EventSource | undefined;

/** Push messages, links and calls' turns that the sandbox sends while the page is open. */
export function onIncoming<Kind extends keyof Incoming>(
  kind: Kind,
  receive: (event: Incoming[Kind]) => void,
) {
  stream ??= new EventSource('/sandbox/stream');
  const listener = (event: MessageEvent<string>) => receive(JSON.parse(event.data));
  const source = stream;
  source.addEventListener(kind, listener);
  return () => source.removeEventListener(kind, listener);
}
