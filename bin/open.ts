import { readFileSync } from 'node:fs';

import { handlers } from '../sandbox/operations';
import { operations } from '../src/core/api/operations';

// Read as text: the navigators draw, which only a phone or a browser can.
const navigators = ['routeTable.ts', 'TabNavigation.tsx', 'SignedInStack.tsx']
  .map((file) => readFileSync(`src/shell/navigation/${file}`, 'utf8'))
  .join('\n');

const rows = navigators.match(
  /row\('\w+',[^;]*?\),\n|\{ name: '\w+', label[^}]*\}|name="\w+"\s+component=\{OpenRoute\}/g,
);
const routes =
  rows?.filter((row) => !/getComponent: /.test(row)).map((row) => /['"](\w+)['"]/.exec(row)?.[1]) ?? [];
const unanswered = Object.keys(operations).filter((name) => !(name in handlers));

const say = (what: string, names: unknown[]) =>
  console.log(`${what}: ${names.length ? names.join(', ') : 'none'}`);
say(`Routes without their screen (${routes.length})`, routes);
say(`Operations that the sandbox doesn't answer (${unanswered.length})`, unanswered);
