import type { Column, Row } from './QlyTable';

const column = (title: string, field: string): Column => ({ title, dataIndex: field, key: field });

export const columns = [
  column('Size', 'paper_size'),
  column('mm', 'millimetres'),
  column('cm', 'centremetres'),
  column('In', 'inches'),
];

const sizes = [
  ['A0', '841 x 1189mm', '84.1 x 118.9cm', '33.1 x 46.8in'],
  ['A1', '594 x 841mm', '59.4 x 84.1cm', '23.4 x 33.1in'],
  ['A2', '420 x 594mm', '42 x 59.4cm', '16.5 x 23.4in'],
  ['A3', '297 x 420mm', '29.7 x 42cm', '11.7 x 16.5in'],
  ['A4', '210 x 297mm', '21 x 29.7cm', '8.3 x 11.7in'],
  ['A5', '148.5 x 210mm', '14.85 x 21cm', '5.8 x 8.3in'],
];

export const paperSizes: Row[] = sizes.map(([paper_size, millimetres, centremetres, inches], index) => ({
  key: String(index + 1),
  paper_size,
  millimetres,
  centremetres,
  inches,
}));
