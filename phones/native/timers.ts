type Start = typeof setTimeout;

/** An app never ends; the process that tests it has to. */
function withoutHold(start: Start) {
  return ((...args: Parameters<Start>) => {
    const timer = start(...args);
    timer.unref();
    return timer;
  }) as Start;
}

globalThis.setTimeout = withoutHold(setTimeout);
globalThis.setInterval = withoutHold(setInterval as unknown as Start) as unknown as typeof setInterval;
