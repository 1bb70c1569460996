import { UIManager } from 'react-native';

/** As wide as phones get. In a wider browser window the app stands in a column of this width. */
const WIDTH = 480;

const style = document.createElement('style');
// What is fixed to the window must be fixed to the column instead.
style.textContent = `
  html { background: #e8e8e8; }
  body { max-width: ${WIDTH}px; margin: 0 auto; contain: layout; }`;
document.head.append(style);

// The app asks how wide its window is and where something stands in it: both are meant of the column.
const viewport = window.visualViewport;
const widthOf = Object.getOwnPropertyDescriptor(VisualViewport.prototype, 'width')?.get;
if (viewport && widthOf) {
  Object.defineProperty(viewport, 'width', {
    get: () => Math.min(widthOf.call(viewport), WIDTH / viewport.scale),
  });
}

const { measureInWindow } = UIManager;
UIManager.measureInWindow = (node, tell) =>
  measureInWindow(node, (x, ...rest) => tell(x - document.body.getBoundingClientRect().left, ...rest));
