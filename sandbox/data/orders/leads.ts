import { DAY, stamp } from '../../clock';

import type { Growing, OrderSeed } from './seed';

/** The muralist's newer enquiries, up to those with an offer. */
export const leads = ({ data: { file }, now }: Growing): OrderSeed[] => [
  {
    id: 5001,
    client: 'Hannah',
    status: 1,
    daysAgo: 0.04,
    category: 1,
    project: 'Café courtyard wall',
    about: 'Our courtyard wall is bare brick. We dream of wheat, bread and morning light on it.',
    budget: 3500,
    unread: 1,
    more: {
      surface_in_mind: '6 m x 3 m',
      job_width: 6,
      job_height: 3,
      job_unit: 'm',
      deadline_type: 'flexible',
    },
    lines: [
      [
        0,
        'B',
        'Hi Mara, we love your bakery wall in Brunswick! Could you paint something warm in our courtyard?<br>It is about 6 by 3 metres.',
      ],
    ],
  },
  {
    id: 5002,
    client: 'Omar',
    status: 1,
    daysAgo: 0.8,
    category: 32,
    project: 'Book cover',
    about: 'A cover for a book of short stories about the sea.',
    budget: 900,
    unread: 2,
    more: { type_of_order: 'send_message', job_id: 707 },
    lines: [
      [0, 'B', 'Hello! I saw your sketches of the harbour. Do you take on book covers?'],
      [2, 'B', 'The manuscript is about 180 pages, if that matters &amp; the printer needs it in March.'],
    ],
  },
  {
    id: 5003,
    client: 'Lucía',
    status: 2,
    daysAgo: 6,
    category: 1,
    project: 'Restaurant entrance',
    about: 'A mural around our entrance, lemons and blue tiles, that people take pictures in front of.',
    budget: 5200,
    unread: 1,
    more: {
      surface_in_mind: '4 m x 2.5 m',
      art_specific_date: stamp(now.getTime() + 40 * DAY),
      deadline_type: 'before_date',
      seller_notes: 'Prefers calls after 3 pm. The wall was sealed in spring.',
    },
    lines: [
      [0, 'B', 'Hi Mara! We open our second place in spring and want lemons and blue tiles around the door.'],
      [
        1,
        'S',
        'What a lovely idea, Lucía. Could you send me a few pictures of the wall?',
        { sent_via: 'mobile_app', event_status: 'Opened' },
      ],
      [
        3,
        'B',
        'Of course, here they are.',
        {
          chat_img: [
            file('art/entrance left.png'),
            file('art/entrance right.png'),
            file('art/tiles.png'),
          ].join(','),
        },
      ],
      [
        4,
        'B',
        'And our brief, with the paint we have left.',
        {
          chat_img: [
            file('samples/wall brief.docx'),
            file('samples/paint list.xlsx'),
            file('documents/Floor plan.pdf'),
          ].join(','),
        },
      ],
      [
        25,
        'S',
        'Thank you! I walked past this morning and filmed the light on the wall.',
        { sent_via: 'mobile_app', chat_img: file('samples/walkthrough.mp4') },
      ],
      [
        28,
        'B',
        '<p>Wonderful. Our architect wrote:</p><p><b>The door frame stays white.</b> See <a href="https://www.pinterest.com/ideas/azulejo">these tiles</a>.</p>',
        { sent_via: 'email' },
      ],
      [
        50,
        'S',
        'Noted. I recorded how I would split the work, so that you can open on time.',
        { sent_via: 'mobile_app', chat_img: file('samples/voice note.wav') },
      ],
      [
        52,
        'B',
        'Perfect. Let us meet there, the invitation is attached.',
        { chat_img: file('samples/site visit.ics') },
      ],
      [74, 'call', 'completed'],
      [
        75,
        'S',
        'Good to talk. Moodboard: https://www.dropbox.com/s/lemons/moodboard',
        { sent_via: 'mobile_app', event_status: 'Bounced' },
      ],
      [140, 'B', 'We chose the second sketch! What would it cost with the ceiling?'],
    ],
  },
  {
    id: 5004,
    client: 'George',
    status: 3,
    daysAgo: 12,
    category: 1,
    project: 'Brewery tanks',
    about: 'Three tanks in the taproom, each 2 metres high, one painting that runs over all of them.',
    budget: 7000,
    lines: [
      [0, 'B', 'We have three steel tanks that look dull. Can you paint on steel?'],
      [5, 'S', 'Yes, with the right primer it holds for years.', { event_status: 'Opened' }],
      [30, 'B', 'Great, then please send me an offer.'],
      [
        72,
        'S',
        'Here it is, George. The first part pays for primer and sketches.',
        { event_status: 'Opened' },
      ],
    ],
    offers: [
      {
        at: 71,
        gst: 'unregistered',
        items: [
          ['Primer and sketches', 1200],
          ['Painting of three tanks', 5400],
        ],
        parts: [
          ['Deposit Required', 1980],
          ['Remaining Amount', 4620],
        ],
      },
      {
        at: 100,
        draft: true,
        gst: 'unregistered',
        items: [['Painting of one tank', 2400]],
        parts: [
          ['Deposit Required', 720],
          ['Remaining Amount', 1680],
        ],
      },
    ],
  },
  {
    id: 5005,
    client: 'Priya',
    status: 4,
    daysAgo: 30,
    category: 1,
    project: 'Nursery forest',
    about: 'A calm forest with hidden animals for our first child.',
    budget: 2400,
    more: { number_assigned: '+61 3 5550 0188' },
    lines: [
      [0, 'B', 'Could you paint a forest with hidden animals in our nursery?'],
      [3, 'S', 'With pleasure! How many animals may hide?'],
      [5, 'B', 'Seven, please. One for each day.'],
      [200, 'masked-number-purchased', 'You can now call Priya through Quellary:'],
      [400, 'shipping-address', 'Priya gave the address of the project.'],
      [
        600,
        'S',
        'The fox is done. Only the owl is missing now.',
        { chat_img: file('art/fox.png'), event_status: 'Opened' },
      ],
    ],
    offers: [
      {
        at: 24,
        gst: 'registered',
        items: [
          ['Sketches', 400],
          ['Painting', 2000],
        ],
        parts: [
          ['Deposit Required', 720, 'released', 48, 300],
          ['Second half', 680, 'held', 500],
          ['Remaining Amount', 1000],
        ],
      },
    ],
  },
  {
    id: 5006,
    client: 'Tom',
    status: 4,
    daysAgo: 45,
    category: 1,
    project: 'School sports hall',
    about: 'A wall of movement for the sports hall, painted together with a class.',
    budget: 9800,
    more: { earns: 'gold' },
    lines: [
      [0, 'B', 'Our school would like a mural that the pupils help to paint.'],
      [20, 'S', 'I have done this with three schools and it is always the best week of the year.'],
      [200, 'B', 'The board agreed. They can only pay by bank transfer.'],
    ],
    offers: [
      {
        at: 120,
        items: [
          ['Workshop with a class', 1800],
          ['Painting', 8000],
        ],
        parts: [
          ['Deposit Required', 2940, 'transferred', 260],
          ['Remaining Amount', 6860],
        ],
      },
    ],
  },
];
