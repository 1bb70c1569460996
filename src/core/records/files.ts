export interface UploadedFile {
  link: string;
  name: string;
}

export interface UploadItem {
  file_name: string;
  /** The file itself in base64; the name is the server's. */
  image_url: string;
  type: string;
  file_size?: number;
}
