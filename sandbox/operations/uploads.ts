import type { Data } from '../data';

import type { Handlers } from './call';

/** Keeps a file as long as the sandbox runs and gives its address. */
export function keep(data: Data, origin: string, fileName: string, content: Buffer) {
  // The app shows names without the number in front of them; commas part links from each other.
  const name = `${data.nextId()}_${fileName.replace(/[\\/,?#%]/g, ' ')}`;
  data.files.set(name, content);
  return `${origin}/files/uploads/${encodeURIComponent(name)}`;
}

interface Upload {
  file_name: string;
  image_url: string;
}

export const uploadOperations: Handlers = {
  uploadAttachment: ({ data, origin, body }) => ({
    success: true,
    urls: body.image_list.map(({ file_name, image_url }: Upload) => ({
      link: keep(data, origin, file_name, Buffer.from(image_url, 'base64')),
      name: file_name,
    })),
  }),
};
