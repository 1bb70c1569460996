export interface Package {
  /** The speciality to which it belongs. */
  service: number;
  title: string;
  description: string;
}

const table = (service: number, ...rows: [title: string, description: string][]) => ({
  service,
  packages: rows.map(([title, description]): Package => ({ service, title, description })),
});

/** What every make-up artist puts a price on, below the specialities that they offer. */
export const tables = [
  table(
    26,
    ['Makeup Only', 'Natural or glam makeup, incl strip lashes'],
    [
      'Makeup and Hair Up',
      'Natural or Glam makeup incl strip lashes and Hair Down (Straightening, curling or hollywood waves, with no pinning/braiding required on dry hair)',
    ],
    [
      'Makeup and Blow Dry/Blow Out',
      'Natural or Glam makeup incl strip lashes and Blow Dry/Blow Out (wet to dry styling)',
    ],
    ['Hair Up', 'Any hair upstyle or half up half down style (dry styling)'],
    [
      'Hair Down',
      'Straightening, curling or hollywood waves with no pinning/braiding required (dry styling)',
    ],
    ['Blow Dry / Blow Out', 'Blow dry or Blow Out (wet to dry styling)'],
    ['Flowergirl', 'Light makeup and Hair Styling for flowergirl (under 9 years)'],
  ),
  table(
    27,
    ['Makeup Only', 'Bridal Makeup only, incl strip lashes'],
    ['Hair Only', 'Bridal Hair Only - any upstyle, half up or down style'],
    [
      'Makeup and Hair',
      'Bridal Makeup incl strip lashes and Hair Styling (any upstyle, half up or downstyle)',
    ],
  ),
  table(
    41,
    ['Makeup Only', 'Bridesmaids Makeup Only incl strip lashes'],
    ['Hair Only', 'Hair Only'],
    ['Makeup and Hair', 'Makeup and Hair'],
  ),
  table(
    42,
    ['Makeup Only', 'Makeup Only incl strip lashes'],
    ['Hair Only', 'Hair only, any upstyle, half up or downstyle'],
    ['Makeup and Hair', 'Makeup incl strip lashes and Hair Styling (any upstyle, half up or downstyle)'],
  ),
  table(43, ['Makeup and Hair', 'Light makeup and hair styling for flowergirl (aged 9 or under)']),
  table(
    44,
    ['Makeup Only', 'Halloween Makeup Only (for men or women)'],
    ['Makeup and Hair', 'Halloween Makeup and Hair Styling (any upstyle, half up or downstyle)'],
  ),
  table(
    45,
    ['Makeup Only', 'Makeup Only'],
    ['Hair Styling', 'Hair styling Only'],
    ['Makeup and Hair', 'Makeup for Men and Hair Styling'],
  ),
  table(
    46,
    ['Makeup Only', 'Drag makeup incl strip lashes'],
    ['Makeup and Hair', 'Drag Makeup and Hair Styling (incl securing wig, if required)'],
  ),
];

export const packages = tables.flatMap((each) => each.packages);
