/*
 * Renders a whole HTML page that shows the icons by family, each at its listed sizes and in its
 * listed colours. Sheet filters the catalogue by the given words, and Cell draws one entry, adding
 * an enlarged row for small icons.
 */
import type { ComponentType } from 'react';

import * as icons from '../index';

import { catalogue, type Entry } from './catalogue';

/**
 * The cast allows lookup by any string, so the compiler won't notice a catalogue name that the
 * library lacks.
 */
const library = icons as unknown as Record<string, ComponentType<Record<string, unknown>>>;

const css = `
  body { margin: 24px; font: 11px/1.3 sans-serif; color: #333; background: #fff }
  h2 { font-size: 15px; margin: 20px 0 8px }
  section { display: flex; flex-wrap: wrap; gap: 8px }
  figure { margin: 0; padding: 8px; min-width: 100px; border: 1px solid #e6e6e6; border-radius: 6px }
  figcaption { margin-bottom: 6px }
  div { display: flex; align-items: center; gap: 3px; padding: 0 2px }
  div:first-of-type { gap: 10px; min-height: 48px }
  svg { flex: none }
`;

function Cell({ name, entry }: { name: string; entry: Entry }) {
  // May be undefined at run time; the check below then leaves only the caption.
  const Icon = library[name];
  const [width, height] = entry.at[0];
  // Brings the longer side to 72: a first size of 24 gives 3.
  const zoom = 72 / Math.max(width, height);
  // One empty state still draws the icon once, without colour props; an empty array would draw
  // nothing.
  const states = entry.colours ?? [{}];
  // Without a ground the padding is undefined, so the rule in css still applies.
  const ground = { background: entry.ground, padding: entry.ground && 2 };
  return (
    <figure>
      <figcaption>
        {name} <small>{entry.at.map((size) => size.join('×')).join(', ')}</small>
      </figcaption>
      {Icon && (
        <>
          <div style={ground}>
            {entry.at.map(([w, h]) =>
              states.map((state, i) => <Icon key={`${w} ${h} ${i}`} width={w} height={h} {...state} />),
            )}
          </div>
          {zoom > 1.2 && (
            <div style={{ ...ground, zoom }}>
              {states.map((state, i) => (
                <Icon key={i} width={width} height={height} {...state} />
              ))}
            </div>
          )}
        </>
      )}
    </figure>
  );
}

export function Sheet({ words }: { words: string[] }) {
  // No words means everything; otherwise one matching word is enough, in any case.
  const wanted = (text: string) =>
    words.length === 0 || words.some((word) => text.toLowerCase().includes(word.toLowerCase()));
  return (
    <html lang="en">
      <head>
        <meta charSet="utf-8" />
        <title>Icons</title>
        <style>{css}</style>
      </head>
      <body>
        {Object.entries(catalogue).map(([family, entries]) => {
          // A match on the family keeps all its icons.
          const cells = Object.entries(entries).filter(([name]) => wanted(name) || wanted(family));
          return (
            cells.length > 0 && (
              <article key={family}>
                <h2>{family}</h2>
                <section>
                  {cells.map(([name, entry]) => (
                    <Cell key={name} name={name} entry={entry} />
                  ))}
                </section>
              </article>
            )
          );
        })}
      </body>
    </html>
  );
}
