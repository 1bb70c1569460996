import { formsOf } from './formsOf';

test.each<[service_id: string | null, routes: string[]]>([
  ['47,55,1', ['PhotographyInfo', 'MuralInfo']],
  ['47', ['PhotographyInfo']],
  [null, []],
])('who offers %j fills in the forms %j between the two for everybody', (service_id, routes) =>
  expect(formsOf({ service_id }).map(({ route }) => route)).toEqual([
    'BasicInfo',
    ...routes,
    'AdditionalInfo',
  ]),
);
