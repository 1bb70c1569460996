import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import type { UploadedFile } from '@/core/records';
import { getList } from '@/core/store';

interface Place {
  source: string;
  pathname: string;
}

/** Has the server look for contact details in a PDF. Gives what may be attached, or nothing when no answer came. */
export async function screenPdf(file: UploadedFile, { source, pathname }: Place) {
  const sellers = getList().sellerDetails;
  const response = await ApiCall.analysePdf({
    pdfLink: file.link,
    pdfName: file.name,
    country_abbra_name: sellers[0]?.country_abbra_name,
  });
  const { success, result } = response?.data ?? {};
  if (typeof success !== 'boolean') return undefined;
  const found = result || undefined;
  const details = [found?.emails_list, found?.url_list, found?.phone_list];
  const isBlocked = success && details.some((list) => list?.length);
  MixPanelTrack.pdfAnalyseTrack(sellers, source, !success, isBlocked ? 'block' : 'allow', found, pathname);
  if (isBlocked) return 'blocked';
  // A PDF that couldn't be read goes through: its client must not wait for it.
  return success ? { link: found?.pdfLink ?? file.link, name: found?.pdfName ?? file.name } : file;
}
