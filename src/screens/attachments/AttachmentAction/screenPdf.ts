import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, COMMON_FAILURE } from '@/core/api';
import type { UploadedFile } from '@/core/records';
import { getState } from '@/core/store';

interface Origin {
  source: string;
  pathname: string;
}

interface Verdict {
  /** What may be attached. */
  allowed?: UploadedFile;
  /** Why nobody can tell. */
  failure?: string;
}

/** Has the server look for contact details in a PDF. */
export async function screenPdf(file: UploadedFile, { source, pathname }: Origin): Promise<Verdict> {
  const sellers = getState().sellerDetails;
  const response = await ApiCall.analysePdf({
    pdfLink: file.link,
    pdfName: file.name,
    country_abbra_name: sellers[0]?.country_abbra_name,
  });
  const { success, result } = response?.data ?? {};
  if (typeof success !== 'boolean') return { failure: response?.data?.message || COMMON_FAILURE };
  const found = result || undefined;
  const details = [found?.emails_list, found?.url_list, found?.phone_list];
  const isBlocked = success && details.some((list) => list?.length);
  MixPanelTrack.pdfAnalyseTrack(sellers, source, !success, isBlocked ? 'block' : 'allow', found, pathname);
  if (isBlocked) return {};
  // A PDF that couldn't be read goes through: its client must not wait for it.
  if (!success) return { allowed: file };
  return { allowed: { link: found?.pdfLink ?? file.link, name: found?.pdfName ?? file.name } };
}
