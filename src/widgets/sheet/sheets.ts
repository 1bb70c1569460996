import { layer } from '@/widgets/overlay/layer';

interface Registration {
  id: string;
  /** Key of the route that draws the sheet; without one it belongs to the whole app. */
  owner?: string;
  show: (payload: unknown) => void;
  hide: () => Promise<void>;
}

const registered = new Set<Registration>();

export function register(sheet: Registration) {
  registered.add(sheet);
  return () => void registered.delete(sheet);
}

/** Several screens may hold a sheet of the same id: the topmost one answers. */
function find(id: string) {
  const all = [...registered].filter((sheet) => sheet.id === id);
  return (
    all.find(({ owner }) => owner === layer.current().screen) ?? all.find(({ owner }) => !owner) ?? all.at(-1)
  );
}

export function showSheet(id: string, payload?: unknown) {
  find(id)?.show(payload);
}

/** Resolves once the sheet has gone, so that a dialog can take its place. */
export async function hideSheet(id: string) {
  await find(id)?.hide();
}
