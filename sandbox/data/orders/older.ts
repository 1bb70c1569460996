import type { OrderSeed } from './seed';

/** Orders from the time of quotes and invoices. */
export const older = (): OrderSeed[] => [
  {
    id: 3101,
    client: 'Patrick',
    status: 4,
    created: '2022-03-14 09:30:00',
    category: 1,
    project: 'Harbour office',
    about: 'Ships on the long wall of our office.',
    budget: 3300,
    more: { invoice_updated: 0 },
    lines: [
      [0, 'B', 'We would like ships on the long wall of our office.'],
      [3, 'S', 'Old ones or new ones?'],
      [5, 'B', 'Old ones, with sails.'],
      [200, 'S', 'The invoice is in this conversation now.'],
    ],
    quotes: [
      {
        at: 30,
        items: [['Ships', 3300]],
        parts: [
          ['Deposit Required', 990],
          ['Remaining Amount', 2310],
        ],
      },
    ],
    invoices: [
      {
        at: 190,
        items: [['Ships', 3300]],
        parts: [
          ['Deposit Required', 990, 'released', 260, 500],
          ['Second half', 1000, 'held', 700],
          ['Remaining Amount', 1310],
        ],
      },
    ],
  },
  {
    id: 3102,
    client: 'Ingrid',
    status: 7,
    created: '2021-11-02 14:00:00',
    category: 1,
    project: 'Library steps',
    about: 'Book spines on the steps of the library.',
    budget: 2600,
    lines: [
      [0, 'B', 'Could the steps of our library look like books?'],
      [900, 'S', 'The last step is done. I signed it, too.'],
    ],
    invoices: [
      { at: 40, items: [['Library steps', 2600]], parts: [['Full amount', 2600, 'transferred', 300]] },
    ],
  },
  {
    id: 3103,
    client: 'Lucía',
    status: 3,
    created: '2022-08-22 23:59:59',
    category: 1,
    project: 'First restaurant',
    about: 'The wall behind the bar.',
    budget: 2000,
    lines: [
      [0, 'B', 'What would the wall behind our bar cost?'],
      [20, 'S', 'I made you a quote, it is in the second tab.'],
    ],
    quotes: [
      {
        at: 19,
        gst: 'unregistered',
        items: [['Wall behind the bar', 2000]],
        parts: [
          ['Deposit Required', 600],
          ['Remaining Amount', 1400],
        ],
      },
    ],
  },
  {
    id: 3104,
    client: 'Kofi',
    status: 2,
    created: '2022-06-08 08:15:00',
    category: 1,
    project: 'Embassy hall',
    about: 'Two flags that become one picture, for our hall in Accra.',
    budget: 4000,
    more: { country_id: 81, order_country: 'Ghana', order_city: 'Accra', order_area: 'Greater Accra' },
    lines: [
      [0, 'B', 'Would you come to Accra for a wall?'],
      [9, 'S', 'For a wall like that, gladly. Here is my quote.'],
    ],
    quotes: [
      {
        at: 10,
        gst: 'registered',
        items: [
          ['Sketches', 300.15],
          ['Painting', 3500],
        ],
        parts: [
          ['Deposit Required', 1900.07],
          ['Remaining Amount', 1900.08],
        ],
      },
    ],
  },
];
