/** Runs in the page: what screen readers can't name, reach or tell apart there, one line each. */
export function findFaults() {
  const CONTROLS =
    'button, a[href], input:not([type=hidden]), textarea, select, [role=button], [role=link], [role=tab], ' +
    '[role=checkbox], [role=radio], [role=switch], [role=slider], [role=combobox], [role=menuitem]';
  const NAMED =
    '[role=dialog], [role=alertdialog], [role=img], [role=progressbar], [role=tooltip], iframe, img:not([alt])';
  /** Which roles can have a state. */
  const STATES = {
    'aria-selected': ['tab', 'option', 'row', 'gridcell', 'treeitem'],
    'aria-checked': ['checkbox', 'radio', 'switch', 'option', 'menuitemradio', 'menuitemcheckbox'],
    'aria-expanded': ['button', 'link', 'combobox', 'tab', 'checkbox', 'menuitem', 'row'],
    'aria-valuenow': ['slider', 'progressbar', 'meter', 'spinbutton', 'separator'],
  };
  /** Roles that mean nothing without their state. */
  const NEEDED = { checkbox: 'checked', radio: 'checked', switch: 'checked', slider: 'valuenow' };
  const HIDDEN = '[aria-hidden=true], [inert]';

  const isDrawn = (element: Element) => element.checkVisibility({ visibilityProperty: true });
  const isTold = (element: Element) => isDrawn(element) && !element.closest(HIDDEN);
  const all = (selector: string) => [...document.querySelectorAll(selector)].filter(isTold);
  const roleOf = (element: Element) =>
    element.getAttribute('role') ??
    { BUTTON: 'button', A: 'link', INPUT: (element as HTMLInputElement).type }[element.tagName];

  function textOf(node: Node): string {
    if (!(node instanceof Element)) return node.textContent ?? '';
    if (node.matches(HIDDEN)) return '';
    return (
      node.getAttribute('aria-label') ??
      node.getAttribute('alt') ??
      [...node.childNodes].map(textOf).join(' ')
    );
  }
  function nameOf(element: Element) {
    const { labels, placeholder, title } = element as HTMLInputElement;
    const ids = element.getAttribute('aria-labelledby')?.split(' ') ?? [];
    const parts = [...ids.map((id) => document.getElementById(id)), ...(labels ?? []), element];
    const text = parts.map((part) => (part ? textOf(part) : '')).join(' ');
    return (text.trim() || placeholder || title || '').trim();
  }
  const describe = (element: Element) => {
    const at = element.getBoundingClientRect();
    const name = nameOf(element) || `without a name in “${textOf(element.parentElement!).trim()}”`;
    const place = `${Math.round(at.x)},${Math.round(at.y)} ${Math.round(at.width)}×${Math.round(at.height)}`;
    return `${roleOf(element) ?? element.tagName} ${name.replace(/\s+/g, ' ').slice(0, 80)} (${place})`;
  };

  const found: Record<string, Element[]> = {
    'has no name': all(`${CONTROLS}, ${NAMED}`).filter((element) => !nameOf(element)),
    'stands within another control': all(CONTROLS).filter((element) =>
      element.parentElement?.closest(CONTROLS),
    ),
    'has a name but no role': all('div[aria-label]:not([role]), span[aria-label]:not([role])'),
    'takes the focus while it is hidden': [
      ...document.querySelectorAll<HTMLElement>(`[aria-hidden=true] :is(${CONTROLS}, [tabindex])`),
    ].filter((element) => isDrawn(element) && element.tabIndex >= 0 && !element.closest('[inert]')),
    'takes the focus but is no control': all('[tabindex="0"]:not([role])').filter(
      (element) => !element.matches(CONTROLS),
    ),
    'is a tab without a list of tabs': all('[role=tab]').filter((tab) => !tab.closest('[role=tablist]')),
  };
  for (const [state, roles] of Object.entries(STATES)) {
    found[`can't have ${state}`] = all(`[${state}]`).filter(
      (element) => !roles.includes(roleOf(element) ?? ''),
    );
  }
  for (const [role, state] of Object.entries(NEEDED)) {
    found[`is a ${role} without aria-${state}`] = all(`[role=${role}]:not([aria-${state}], input)`);
  }
  return Object.entries(found).flatMap(([fault, elements]) =>
    elements.map((element) => `${describe(element)} ${fault}`),
  );
}
