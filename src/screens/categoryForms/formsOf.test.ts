import { formsOf } from './formsOf';

test.each<[service_id: unknown, routes: string[]]>([
  ['47,55,1', ['PhotographyInfo', 'MuralInfo']],
  // The server sends what looks like a number as one.
  [47, ['PhotographyInfo']],
  [null, []],
])('who offers %j fills in the forms %j between the two for everybody', (service_id, routes) =>
  expect(formsOf({ service_id: service_id as string }).map(({ route }) => route)).toEqual([
    'BasicInfo',
    ...routes,
    'AdditionalInfo',
  ]),
);
