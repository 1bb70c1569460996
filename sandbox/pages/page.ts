import type { Context } from 'hono';

import type { Env } from '../app';

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign]!);

const style = `
  body { margin: 0; padding: 32px 20px; font: 18px/1.5 system-ui, sans-serif; color: #222; background: #fff; }
  main { max-width: 420px; margin: auto; }
  small { color: #666; }
  h1 { font-size: 26px; line-height: 1.25; }
  p { white-space: pre-line; }
  button { display: block; width: 100%; margin: 12px 0; padding: 14px; font: inherit; border: 1px solid #222;
    border-radius: 8px; background: #fff; }
  button:first-of-type { background: #222; color: #fff; }`;

interface Choice {
  label: string;
  /** Sent back to the page's own address before it moves on. */
  outcome?: string;
  next: string;
}

interface Page {
  title: string;
  text?: string;
  choices?: Choice[];
  /** Moves on by itself. */
  next?: string;
}

// The app watches every address that its web view shows, and "back" must not reopen an outcome.
const script = `
  async function choose({ outcome, next }) {
    if (outcome) await fetch(location.pathname, { method: 'POST', body: outcome });
    location.replace(next);
  }
  const { choices, next } = JSON.parse(document.getElementById('page').textContent);
  document.querySelectorAll('button').forEach((button, index) => (button.onclick = () => choose(choices[index])));
  if (next) setTimeout(() => location.replace(next), 700);`;

/** A plain page with a button for each way it can end. */
export function show(c: Context<Env>, { title, text = '', choices = [], next }: Page) {
  c.header('Cache-Control', 'no-store');
  return c.html(`<!doctype html>
<html lang="en">
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title><style>${style}</style>
<main><small>Quellary sandbox</small><h1>${escape(title)}</h1><p>${escape(text)}</p>
${choices.map(({ label }) => `<button type="button">${escape(label)}</button>`).join('\n')}</main>
<script type="application/json" id="page">${JSON.stringify({ choices, next }).replace(/</g, '\\u003c')}</script>
<script>${script}</script>
</html>`);
}
