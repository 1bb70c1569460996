export { Beneath } from './Beneath';
export { OverAnyScreen, Surroundings, Overlay } from './Overlay';
export { layer } from './layer';
export { OverlayLayer } from './OverlayLayer';
export type { SelfOpened } from './selfOpened';
export { WhenSeen } from './WhenSeen';
