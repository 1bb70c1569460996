type Any = any;

const { SharedObject } = (globalThis as Any).expo;

/** Whatever has a `then` counts as a promise; the list of listeners comes with the first of them. */
const missing = ['then', 'listeners'];

/** Answers with nothing to whatever isn't in `known`, and with a class where the name is one's. */
function answering(known: Any): Any {
  return new Proxy(known, {
    get(held, key) {
      if (!(key in held) && typeof key === 'string' && !missing.includes(key))
        held[key] = /^[A-Z][a-z]/.test(key) ? nativeClass() : jest.fn(async () => undefined);
      return held[key];
    },
  });
}

function nativeClass() {
  class Native extends SharedObject {}
  Object.setPrototypeOf(Native.prototype, answering(Object.create(SharedObject.prototype)));
  return Native;
}

const standIns = new Map<string, Any>();

/** Takes the place of a package's native module. */
export function standIn(name: string, known: Any = {}) {
  if (!standIns.has(name)) standIns.set(name, answering({ getConstants: () => ({}), ...known }));
  return standIns.get(name)!;
}
