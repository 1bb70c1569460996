type Row = Record<string, unknown>;

const fields = [
  'first_name',
  'last_name',
  'user_first',
  'user_last',
  'seller_first_name',
  'seller_last_name',
  'project_name',
  'job_description',
  'description',
  'title',
  'message',
  'latest_message',
  'notification_content',
  'seller_notes',
  'chat_img',
];

/** What people write stays text: the server sends a project called "2024" as a number. */
export function keepWritten<Body>(body: Body): Body {
  const { result } = (body ?? {}) as { result?: Row | Row[] };
  for (const row of Array.isArray(result) ? result : [result]) {
    if (!row || typeof row !== 'object') continue;
    for (const field of fields) if (typeof row[field] === 'number') row[field] = String(row[field]);
  }
  return body;
}
