import { defaultHTMLElementModels, isDomElement, type Document, type Element } from '@native-html/render';

const WORDLESS = ['script', 'style', 'template', 'xml'];
const BOXES = ['center', 'form', 'fieldset', 'legend', 'label', 'details', 'summary', 'caption'];

/** Mail programs write tags that the renderer leaves out with all that they hold. */
function keepWords(element: Element) {
  const { tagName } = element;
  if (BOXES.includes(tagName)) element.tagName = 'div';
  else if (!(tagName in defaultHTMLElementModels) && !WORDLESS.includes(tagName)) element.tagName = 'span';
}

type Parent = Document | Element;
type Child = Parent['children'][number];

/** No phone can draw a thousand boxes in each other. */
const DEEPEST = 50;

const holdsMore = (node: Child): node is Element =>
  isDomElement(node) && node.children.length > 0 && !WORDLESS.includes(node.tagName);

/** Words, pictures and line breaks, however deep they stand. */
function leavesOf(parent: Parent) {
  const leaves: Child[] = [];
  const waiting: Child[] = [parent as Child];
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node !== parent && !holdsMore(node)) leaves.push(node);
    else for (const child of [...(node as Parent).children].reverse()) waiting.push(child);
  }
  return leaves;
}

/** Below a certain depth only what can be read stays. */
function flatten(document: Document) {
  let level: Parent[] = [document];
  for (let depth = 0; depth < DEEPEST; depth += 1) {
    level = level.flatMap(({ children }) => children.filter(holdsMore));
  }
  for (const parent of level) {
    parent.children = leavesOf(parent);
    for (const child of parent.children) child.parent = parent;
  }
}

const isSpeck = (size?: string) => /^[0-2](\.\d+)?(px)?$/.test(size ?? '');

/** Whether a picture is too small to be seen, or anything at all is hidden. */
function isUnseen({ tagName, attribs }: Element) {
  const rules = (attribs.style ?? '').toLowerCase().split(';');
  const style = Object.fromEntries(rules.map((rule) => rule.split(/[:!]/).map((part) => part.trim())));
  if ('hidden' in attribs || style.display === 'none' || style.visibility === 'hidden') return true;
  if (/^0?\.?0+$/.test(style.opacity)) return true;
  const sizes = [style.width, style.height, style['max-width'], style['max-height']];
  return tagName === 'img' && [attribs.width, attribs.height, ...sizes].some(isSpeck);
}

/** Pictures that nobody sees are there to tell the sender when a mail is read: they aren't loaded. */
function dropSpies(document: Document) {
  const waiting: [Parent, boolean][] = [[document, false]];
  for (let next = waiting.pop(); next; next = waiting.pop()) {
    const [parent, isHidden] = next;
    parent.children = parent.children.filter((child) => {
      if (!isDomElement(child)) return true;
      const isOut = isHidden || isUnseen(child);
      waiting.push([child, isOut]);
      return !isOut || child.tagName !== 'img';
    });
  }
}

function prepare(document: Document) {
  dropSpies(document);
  flatten(document);
}

/** Makes of a message's markup what can be drawn. */
export const visitors = { onElement: keepWords, onDocument: prepare };
