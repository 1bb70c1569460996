import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';

const out = path.resolve('dist/icons');

async function draw(words: string[]) {
  mkdirSync(out, { recursive: true });
  const bundle = path.join(out, 'sheet.cjs');
  await build({
    entryPoints: ['src/icons/sheet/sheet.tsx'],
    outfile: bundle,
    bundle: true,
    platform: 'node',
    external: ['react', 'react-dom'],
    mainFields: ['module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    loader: { '.ttf': 'empty' },
    jsx: 'automatic',
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  const { Sheet } = createRequire(bundle)(bundle);
  const html = path.join(out, 'sheet.html');
  writeFileSync(html, `<!doctype html>${renderToStaticMarkup(createElement(Sheet, { words }))}`);

  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage({ viewport: { width: 1600, height: 900 }, deviceScaleFactor: 2 });
  await page.goto(`file://${html}`);
  await page.screenshot({ path: path.join(out, 'sheet.png'), fullPage: true });
  await browser.close();
  console.log('dist/icons/sheet.html and sheet.png beside it');
}

void draw(process.argv.slice(2));
