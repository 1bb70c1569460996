/** In a browser the escape key does what the system's back does on a phone. */
export function onSystemBack(listener: () => boolean) {
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && listener()) event.preventDefault();
  };
  window.addEventListener('keydown', onKey);
  return () => window.removeEventListener('keydown', onKey);
}
