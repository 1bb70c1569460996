import { Pressable, StyleSheet, Text, View } from 'react-native';

import { actionSheetStyles } from '@/core/theme';
import { platform } from '@/device/platform';
import { hideSheet, Sheet, SheetClose } from '@/widgets/sheet';

import type { Host } from './host';
import { usePicking } from './usePicking';
import type { Uploads } from './useUploads';

export const sheetOf = (source: string) => `attachments_actionsheet_${source}`;

/** Asks where to take files from. */
export function SourceSheet({ host, uploads }: { host: Host; uploads: Uploads }) {
  const id = sheetOf(host.source);
  const { openCamera, attachImages, selectFile } = usePicking(host, uploads, () => hideSheet(id));
  const sources =
    platform === 'ios'
      ? [
          { label: 'Open Camera', onPress: openCamera },
          { label: 'Attach Photos', onPress: attachImages },
          { label: 'Attach Document', onPress: selectFile },
        ]
      : [
          { label: 'Open Camera', onPress: openCamera },
          { label: 'Attach Photos/Document', onPress: selectFile },
        ];

  return (
    <Sheet id={id}>
      {(_, close) => (
        <>
          <SheetClose onPress={close} />
          <View style={[actionSheetStyles.actionSheetContainer, styles.entries]}>
            {sources.map(({ label, onPress }) => (
              <Pressable key={label} accessibilityRole="button" onPress={onPress}>
                <Text style={actionSheetStyles.leadsActionSheetText}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ entries: { paddingBottom: 20 } });
