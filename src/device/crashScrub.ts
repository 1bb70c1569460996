import type { Breadcrumb, Event } from '@sentry/react-native';

/** None begins to search at each sign anew: what fails may quote a long text. */
const hidden: [RegExp, string][] = [
  [/(https?:\/\/[^\s?#"']+)(?:[?#][^\s"']*)?/g, '$1'],
  [/Bearer\s+[^\s"']+/gi, 'Bearer ***'],
  [/((?:password|token|secret|cvc|code)["']?\s*[:=]\s*)("[^"]*"|'[^']*'|[^\s,;}]+)/gi, '$1***'],
  // A text that can't be read is quoted in the complaint.
  [/^([^"]*)"[^]*"(?=(?:\.{3})? is not valid JSON)/, '$1***'],
  [/\b\d(?:[ -]?\d){12,18}\b/g, '***'],
];

/** Takes sign-in tokens, passwords, card numbers and the queries of addresses out of a text. */
export const scrubText = (text: string) =>
  hidden.reduce((clean, [secret, replacement]) => clean.replace(secret, replacement), text);

const text = (value?: string) => value && scrubText(value);

/** Of what the app did before a crash, keeps where and how it went, never what was sent or logged. */
export function scrubBreadcrumb({ data, message, ...breadcrumb }: Breadcrumb): Breadcrumb | null {
  if (breadcrumb.category === 'console') return null;
  const { url, method, status_code, from, to } = data ?? {};
  return { ...breadcrumb, message: text(message), data: { url: text(url), method, status_code, from, to } };
}

export function scrubEvent<Report extends Event>(event: Report): Report {
  const { request, extra, ...report } = event as Event;
  return {
    ...report,
    message: text(report.message),
    breadcrumbs: report.breadcrumbs?.map(scrubBreadcrumb).filter((breadcrumb) => breadcrumb !== null),
    exception: report.exception && {
      values: report.exception.values?.map((error) => ({ ...error, value: text(error.value) })),
    },
    spans: report.spans?.map((span) => ({ ...span, description: text(span.description), data: {} })),
  } as Report;
}
