/** What the arrow keys and their like do to a control. Only browsers have keys. */
export const byKeys = (keys: Record<string, number>, go: (steps: number) => void) =>
  ({
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (!(event.key in keys)) return;
      event.preventDefault();
      go(keys[event.key]);
    },
  }) as object;
