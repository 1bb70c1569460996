import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { accepted, ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { readBase64 } from '@/device/photos';
import type { PickedFile } from '@/device/pickedFile';
import { BusyButton, QlyImage } from '@/widgets';
import { PictureMenu } from '@/widgets/form';
import { showSheet } from '@/widgets/sheet';

import { track } from '../track';
import type { Page } from '../usePage';

const SHEET = 'image_actionsheet';

/** The picture of the page; the one of the seller's profile stands in for it. */
export function Picture({ page }: { page: Page }) {
  const { account, slug } = page;
  const fallback = useSeller((seller) => seller?.profile_image);
  const stored = account?.profile_image || undefined;
  /** Shown until the page is read with another picture than before. */
  const [chosen, setChosen] = useState<{ uri: string; before: typeof stored }>();
  const [send, busy] = useSend('link page picture');
  const own = chosen && chosen.before === stored ? chosen.uri : stored;

  async function upload({ uri }: PickedFile) {
    setChosen({ uri, before: stored });
    const isSaved = await send(async () => {
      const profile_image = await readBase64(uri);
      track.update('Update profile_image', slug);
      return accepted(await ApiCall.updateLinkvaleLink(account!.id, { profile_image }));
    });
    if (!isSaved) setChosen(chosen);
    // Only its answer may have been lost, or the page been opened anew meanwhile.
    void page.reload();
  }

  return (
    <View style={styles.row}>
      <View>
        <QlyImage key={own ?? fallback} url={own ?? fallback} style={styles.picture} />
        {busy && <ActivityIndicator size="small" color={colors.primary} style={StyleSheet.absoluteFill} />}
      </View>
      <BusyButton
        label={own ? 'Change Profile' : 'Add Profile'}
        variant="btnSecondary"
        disabled={busy}
        onPress={() => showSheet(SHEET)}
        style={styles.button}
      />
      <PictureMenu
        id={SHEET}
        frontCamera
        crop={{ width: 1000, height: 1000, frame: 'circle' }}
        limit={5}
        onPick={(file) => void upload(file)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  button: { flex: 1, width: 'auto' },
});
