interface Choice {
  label: string;
  choose?: () => void;
}

function draw(role: string, text: string, style: string) {
  const panel = document.createElement('div');
  panel.setAttribute('role', role);
  panel.setAttribute('aria-label', text);
  panel.textContent = text;
  panel.style.cssText =
    'position:fixed;left:12px;right:12px;z-index:9999;padding:16px;border-radius:14px;' +
    `font:15px system-ui;box-shadow:0 4px 24px rgba(0,0,0,.3);${style}`;
  document.body.append(panel);
  return panel;
}

/** A small panel over the page, in place of what a phone's own system would ask. Gives what takes it away. */
export function showPanel(text: string, choices: Choice[]) {
  const panel = draw('dialog', text, 'top:12px;background:#fff;color:#222');
  const row = document.createElement('div');
  for (const { label, choose } of choices) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText = 'margin:12px 8px 0 0;padding:10px 14px;border:0;border-radius:8px;font:inherit';
    button.onclick = () => {
      panel.remove();
      choose?.();
    };
    row.append(button);
  }
  panel.append(row);
  return () => panel.remove();
}

/** Says for a moment what a phone would open here. It never stands in the way. */
export function showNote(text: string) {
  const note = draw('status', text, 'bottom:12px;background:#222;color:#fff;pointer-events:none');
  setTimeout(() => note.remove(), 3000);
}
