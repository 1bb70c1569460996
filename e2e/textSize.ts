import type { Page } from '@playwright/test';

/**
 * Draws all text of the pages that follow larger, as a phone does for a reader who has asked for it: browsers
 * have no such setting. Texts that may only grow so far keep to their `maxFontSizeMultiplier`.
 */
export const growText = (page: Page, times: number) =>
  page.addInitScript((scale) => {
    const grown = (css: string) =>
      css.replace(/(font-size|line-height|font):\s*([\d.]+px)/g, '$1:calc($2 * var(--text-scale))');
    const { insertRule } = CSSStyleSheet.prototype;
    CSSStyleSheet.prototype.insertRule = function insertGrown(rule, index) {
      return insertRule.call(this, grown(rule), index);
    };

    /** The properties of the text or input that an element draws. */
    function textOf(element: object) {
      const own = (kind: string) =>
        Object.entries(element).find(([name]) => name.startsWith(`__react${kind}$`))?.[1];
      // An element that is drawn anew may still hold on to how it was drawn before.
      const drawn = own('Fiber');
      let drawer = (drawn?.memoizedProps === own('Props') ? drawn : (drawn?.alternate ?? drawn))?.return;
      while (drawer && typeof drawer.type !== 'string') {
        if (/^Text(Input)?$/.test(drawer.type?.displayName)) return drawer.memoizedProps;
        drawer = drawer.return;
      }
      return undefined;
    }

    function adapt(element: HTMLElement) {
      const { allowFontScaling, maxFontSizeMultiplier: most } = textOf(element) ?? {};
      if (allowFontScaling === false) element.style.setProperty('--text-scale', '1');
      else if (most) element.style.setProperty('--text-scale', String(Math.min(scale, most)));
      const { cssText } = element.style;
      if (/(font-size|line-height): [\d.]+px/.test(cssText)) element.style.cssText = grown(cssText);
    }

    document.addEventListener('DOMContentLoaded', () => {
      document.documentElement.style.setProperty('--text-scale', String(scale));
      new MutationObserver((changes) => {
        for (const { type, target, addedNodes } of changes) {
          if (type === 'attributes') adapt(target as HTMLElement);
          for (const node of addedNodes) {
            if (!(node instanceof HTMLElement)) continue;
            adapt(node);
            node.querySelectorAll<HTMLElement>('*').forEach(adapt);
          }
        }
      }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
    });
  }, times);
