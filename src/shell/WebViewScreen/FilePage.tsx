import { useLoad } from '@/core/hooks';
import { colors } from '@/core/theme';
import { WebPage } from '@/device/WebPage';
import { NotThere } from '@/widgets';

import { markupOf, type FileAs } from './markup';

/** More than anybody reads on a phone, and no more than it can hold. */
const MOST = 2_000_000;

async function read(link: string) {
  const reply = await fetch(link, { headers: { Range: `bytes=0-${MOST}` } });
  // An empty file has no part that could be sent.
  if (reply.status === 416) return '';
  return reply.ok ? await reply.text() : undefined;
}

export function FilePage({ link, as }: { link: string; as: FileAs }) {
  const file = useLoad(async () => (as === 'text' ? read(link) : link));
  if (file.data === undefined) return <NotThere {...file} />;
  return (
    <WebPage
      link={link}
      html={markupOf(as, file.data)}
      runsNothing
      spinnerColor={colors.primary}
      renderFailure={(again) => <NotThere state="failed" reload={again} />}
    />
  );
}
