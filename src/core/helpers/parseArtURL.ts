/** The readable part of an artwork's public address. */
export function parseArtURL(title: unknown) {
  if (typeof title !== 'string') return 'art';
  const slug = title
    .toLowerCase()
    .replace(/[#/\\,+()$~%.'":*?<>{}`!|;@^=[\]\s]/g, '-')
    .replace(/-+/g, '-')
    .replace(/-$/, '');
  return slug || 'art';
}
