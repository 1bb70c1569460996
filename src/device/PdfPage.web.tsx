import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { PdfPageProps } from './PdfPage';

async function download(link: string) {
  const reply = await fetch(link, { cache: 'no-store' });
  const file = await reply.blob();
  const start = await file.slice(0, 5).text();
  if (!reply.ok || start !== '%PDF-') throw new Error(`No PDF came from ${link}`);
  return URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
}

/** The browser's own viewer follows the links in a document by itself. */
export function PdfPage({ link, spinnerColor, onError }: PdfPageProps) {
  const [file, setFile] = useState<string | null>();
  const fail = useEffectEvent((error: unknown) => {
    setFile(null);
    onError(error);
  });

  useEffect(() => {
    let closed = false;
    let url = '';
    download(link).then(
      (downloaded) => {
        url = downloaded;
        if (closed) URL.revokeObjectURL(url);
        else setFile(url);
      },
      (error) => closed || fail(error),
    );
    return () => {
      closed = true;
      URL.revokeObjectURL(url);
    };
  }, [link]);

  return (
    <View style={styles.page}>
      {file && <iframe src={`${file}#toolbar=0`} title="Document" style={frameStyle} />}
      {file === undefined && <ActivityIndicator size="large" color={spinnerColor} style={styles.page} />}
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', border: 0 };
const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
