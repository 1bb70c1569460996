import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { Job } from '@/core/records';
import { buttonStyles, colors } from '@/core/theme';
import { ReferEarnIcon } from '@/icons';
import { BusyButton, Pressable } from '@/widgets';

import { ReferDialog } from './ReferDialog';

interface Props {
  jobDetails: Job;
  btnType: 'small' | 'regular';
  /** Said in analytics. */
  source: string;
}

/** Refers a job to another artist, for a share of what they will earn. */
export function ReferEarnJob({ jobDetails: { id }, btnType, source }: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  return (
    <>
      {btnType === 'small' ? (
        <Pressable accessibilityRole="button" onPress={open} style={styles.small}>
          <ReferEarnIcon width={15} height={15} filledColor={colors.black} />
          <Text style={buttonStyles.btntxtExtraSmall}>Refer & Earn</Text>
        </Pressable>
      ) : (
        <BusyButton
          label="Refer & Earn"
          icon={<ReferEarnIcon width={18} height={18} filledColor={colors.black} />}
          onPress={open}
          style={styles.regular}
        />
      )}
      {isOpen && <ReferDialog key={id} jobId={id} source={source} onClose={() => setOpen(false)} />}
    </>
  );
}

const outline = { borderWidth: 1, borderColor: colors.black, gap: 6 };

const styles = StyleSheet.create({
  small: {
    ...buttonStyles.labelBtnPrimary,
    ...outline,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 2,
  },
  regular: { ...outline, alignSelf: 'flex-start', width: 'auto', minWidth: 150, marginBottom: 0 },
});
