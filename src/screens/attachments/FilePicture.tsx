import { AudioFileIcon, DocIon, ExcelIcon, FileIcon, IcsIcon, PDFIcon, PPTIcon } from '@/icons';

const pictures = [
  { picture: PDFIcon, extensions: ['pdf'] },
  { picture: PPTIcon, extensions: ['ppt', 'pptx'] },
  { picture: DocIon, extensions: ['doc', 'docx', 'odt', 'txt'] },
  { picture: ExcelIcon, extensions: ['xls', 'xlsx', 'csv'] },
  { picture: IcsIcon, extensions: ['ics'] },
  { picture: AudioFileIcon, extensions: ['mp3', 'm4a', 'wav', 'ogg'] },
];

/** Stands for a file that can't be seen itself. */
export function FilePicture({ extension, size }: { extension: string; size: number }) {
  const Picture = pictures.find(({ extensions }) => extensions.includes(extension))?.picture ?? FileIcon;
  return <Picture width={size} height={size} />;
}
