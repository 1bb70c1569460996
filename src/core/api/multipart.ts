import type { PickedFile } from '@/device/pickedFile';

/** A form's field: what isn't a file travels as its text, and what is missing as "null". */
export type FormPart = readonly [
  name: string,
  value: string | number | boolean | null | undefined | PickedFile,
];

const isFile = (value: FormPart[1]): value is PickedFile => typeof value === 'object' && value !== null;

/** Nothing in a name may end its line or its quotes. */
const quoted = (name: string) => `"${name.replace(/["\r\n]/g, (mark) => encodeURIComponent(mark))}"`;

const typeOf = ({ type }: PickedFile) => {
  if (type.includes('/')) return type;
  return type === 'jpg' ? 'image/jpeg' : 'application/octet-stream';
};

let number = 0;

/** A form with at most one file, for `upload`. The fields go out in their order. */
export function multipart(parts: readonly FormPart[]) {
  const boundary = `form-${Date.now()}-${++number}-${Math.random().toString(36).slice(2)}`;
  let uri: string | undefined;
  let before = '';
  let text = '';
  for (const [name, value] of parts) {
    text += `--${boundary}\r\nContent-Disposition: form-data; name=${quoted(name)}`;
    if (isFile(value)) {
      before = `${text}; filename=${quoted(value.name)}\r\nContent-Type: ${typeOf(value)}\r\n\r\n`;
      uri = value.uri;
      text = '\r\n';
    } else {
      text += `\r\n\r\n${value ?? null}\r\n`;
    }
  }
  const after = `${text}--${boundary}--\r\n`;
  return { contentType: `multipart/form-data; boundary=${boundary}`, uri, before, after };
}
