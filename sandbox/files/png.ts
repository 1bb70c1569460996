/*
 * Encodes a picture as PNG by asking the paint function for each point, row by row. The points are
 * packed into one buffer, compressed and wrapped in chunks. Places run from 0 up to but not
 * including 1, whatever the size.
 */
import { crc32, deflateSync } from 'node:zlib';

/** The colour of one point, each part from 0 to 255. */
export type Paint = (x: number, y: number) => [red: number, green: number, blue: number];

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  // The length counts the data alone, while the checksum covers the type as well.
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body) >>> 0);
  return Buffer.concat([length, body, sum]);
}

export function png(width: number, height: number, paint: Paint) {
  // Three bytes a point and one more for each row's filter, which alloc leaves at zero.
  const rows = Buffer.alloc(height * (width * 3 + 1));
  let at = 0;
  for (let y = 0; y < height; y++) {
    at++; // each row begins with its filter, which is none
    for (let x = 0; x < width; x++) for (const part of paint(x / width, y / height)) rows[at++] = part;
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 3 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
