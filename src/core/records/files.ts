/** An offer, a quote or an invoice, by its number within the order. */
export interface DocumentName {
  kind: 'offer' | 'quote' | 'invoice';
  count: number;
}

export interface UploadedFile {
  link: string;
  name: string;
  /** It is the paper of this one. */
  document?: DocumentName;
}

export interface UploadItem {
  file_name: string;
  /** The file itself in base64; the name is the server's. */
  image_url: string;
  type: string;
  file_size?: number;
}
