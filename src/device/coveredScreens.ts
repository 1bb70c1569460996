/**
 * A phone leaves a screen as it is while another covers it. A browser hides it and tells each of its views that
 * it has no size any more: a long list would draw ever more rows to fill its screen.
 */
window.ResizeObserver = class extends window.ResizeObserver {
  constructor(tell: ResizeObserverCallback) {
    super((entries, observer) => {
      const seen = entries.filter(({ target }) => target.checkVisibility());
      if (seen.length) tell(seen, observer);
    });
  }
};
