import { Hono } from 'hono';
import { html } from 'hono/html';

import { readStyle } from '../../src/domain/pageStyle';
import type { Env } from '../app';
import type { World } from '../world';

const sites = ['facebook', 'instagram', 'twitter', 'youtube', 'tiktok', 'threads'] as const;

const backgrounds: Record<string, (colour: string) => string> = {
  'gradient-up': (colour) => `linear-gradient(to top, ${colour}, #fff)`,
  'gradient-down': (colour) => `linear-gradient(to bottom, ${colour}, #fff)`,
};

const inColour = (colour: string) => (/^#[\da-f]{3,8}$/i.test(colour) ? colour : '#ccc');

/** A seller's link page as visitors see it. */
export const linkPage = (world: World) =>
  new Hono<Env>().get('/:slug', (c) => {
    const slug = c.req.param('slug');
    const all = world.data.links.filter((row) => row.slug?.toLowerCase() === slug);
    const account = all.find(({ type }) => type === 'account');
    if (!account) return c.notFound();

    const rows = world.data.links
      .filter((row) => row.seller_id === account.seller_id && row.type !== 'account' && row.is_visible === 1)
      .sort((a, b) => a.sequence_id - b.sequence_id);
    const style = readStyle(account.custom_style);
    const colour = inColour(style.background_hex);
    const button = `background: ${inColour(style.button_background_hex)}; color: ${inColour(style.button_font_hex)}`;

    c.header('Cache-Control', 'no-store');
    return c.html(
      html`<!doctype html>
        <html lang="en">
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${account.profile_name || slug}</title>
          <style>
            body {
              margin: 0;
              min-height: 100vh;
              font:
                17px/1.5 system-ui,
                sans-serif;
              color: #222;
              text-align: center;
            }
            main {
              max-width: 420px;
              margin: auto;
              padding: 40px 20px;
              overflow-wrap: anywhere;
            }
            img {
              width: 96px;
              height: 96px;
              border-radius: 50%;
              object-fit: cover;
            }
            h1 {
              margin: 10px 0 0;
              font-size: 24px;
            }
            h2 {
              margin: 28px 0 0;
              font-size: 19px;
            }
            p {
              white-space: pre-line;
            }
            main > a {
              display: block;
              margin: 12px 0;
              padding: 14px;
              border-radius: 8px;
              text-decoration: none;
            }
            nav {
              display: flex;
              flex-wrap: wrap;
              justify-content: center;
              gap: 14px;
              margin-top: 30px;
            }
            nav a {
              color: inherit;
            }
          </style>
          <body style="background: ${(backgrounds[style.background_type] ?? String)(colour)}">
            <main>
              ${account.profile_image && html`<img src="${account.profile_image}" alt="" />`}
              <h1>${account.profile_name || slug}</h1>
              <p>${account.bio}</p>
              ${rows.map(({ type, title, link }) =>
                type === 'heading'
                  ? html`<h2>${title}</h2>`
                  : html`<a
                      href="${String(link).replace(/^(?!https?:)/, 'https://')}"
                      target="_blank"
                      style="${button}"
                      >${title}</a
                    >`,
              )}
              <nav>
                ${sites
                  .filter((site) => account[site])
                  .map(
                    (site) =>
                      html`<a href="https://${site}.com/${account[site]}" target="_blank">${site}</a>`,
                  )}
              </nav>
            </main>
          </body>
        </html>`,
    );
  });
