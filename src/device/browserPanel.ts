interface Choice {
  label: string;
  choose?: () => void;
}

/** A small panel over the page, in place of what a phone's own system would show or ask. */
export function showPanel(text: string, choices: Choice[]) {
  const panel = document.createElement('div');
  panel.setAttribute('role', 'dialog');
  panel.setAttribute('aria-label', text);
  panel.style.cssText =
    'position:fixed;top:12px;left:12px;right:12px;z-index:9999;padding:16px;border-radius:14px;' +
    'background:#fff;color:#222;font:15px system-ui;box-shadow:0 4px 24px rgba(0,0,0,.3)';
  const title = document.createElement('div');
  title.textContent = text;
  panel.append(title);
  for (const { label, choose } of choices) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText = 'margin:12px 8px 0 0;padding:10px 14px;border:0;border-radius:8px;font:inherit';
    button.onclick = () => {
      panel.remove();
      choose?.();
    };
    panel.append(button);
  }
  document.body.append(panel);
  return panel;
}
