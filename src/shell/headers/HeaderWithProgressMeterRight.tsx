import { Text } from 'react-native';

import { actions, useSeller } from '@/core/store';
import { headerStyles } from '@/core/theme';
import { Pressable, ProgressRing } from '@/widgets';

/** How much of the profile is filled in, and the way to what is missing; nothing once all of it is. */
export function HeaderWithProgressMeterRight() {
  const progress = useSeller((seller) => seller?.progress_meter);
  if (progress == null || progress === 100) return null;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Profile completion, ${progress}%`}
      onPress={() => actions.showProgressModal(true)}
    >
      <ProgressRing percentage={progress} size={35} stroke={3} style={{ marginRight: 10 }}>
        <Text allowFontScaling={false} style={headerStyles.titlePercentageTxt}>
          {progress}%
        </Text>
      </ProgressRing>
    </Pressable>
  );
}
