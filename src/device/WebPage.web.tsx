import type { WebPageProps } from './WebPage.types';

export type { WebPageProps };

export function WebPage({ link, onAddress }: WebPageProps) {
  return (
    <iframe
      src={link}
      title="Page"
      style={{ flex: 1, border: 0 }}
      onLoad={(event) => onAddress?.(event.currentTarget.contentWindow?.location.href ?? '')}
    />
  );
}
