const listeners: (() => boolean)[] = [];

/**
 * In a browser the escape key does what the system's back does on a phone: whoever listens last hears of it
 * first, and the others only if that one has nothing to do with it.
 */
window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && [...listeners].reverse().some((listener) => listener()))
    event.preventDefault();
});

export function onSystemBack(listener: () => boolean) {
  const own = () => listener();
  listeners.push(own);
  return () => void listeners.splice(listeners.indexOf(own), 1);
}
