import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { useSound } from '@/device/sound';
import { PauseIcon, PlayIcon } from '@/icons';
import { IconButton } from '@/widgets';

import { clock } from './clock';
import { SeekBar } from './SeekBar';

export function SoundControls({ link }: { link: string }) {
  const { playing, position, duration, toggle, seek } = useSound(link);

  return (
    <View style={styles.row}>
      <IconButton label={playing ? 'Pause' : 'Play'} onPress={toggle} style={styles.button}>
        {playing ? (
          <PauseIcon width={26} height={26} filledColor={colors.white} />
        ) : (
          <PlayIcon width={26} height={26} filledColor={colors.white} />
        )}
      </IconButton>
      <Text style={styles.time}>{clock(position)}</Text>
      <SeekBar position={position} duration={duration} onSeek={seek} />
      <Text style={styles.time}>{clock(duration)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  time: { ...layoutStyles.regularTxtExtraSmall, color: colors.white, fontVariant: ['tabular-nums'] },
});
