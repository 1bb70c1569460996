import { useEffect } from 'react';
import { AccessibilityInfo, Text, View } from 'react-native';

import { profileFormStyles } from '@/core/theme';
import { platform } from '@/device/platform';

/** Says what is wrong with a field, aloud too for people who can't see it. */
export function FieldError({ error }: { error: string | undefined }) {
  useEffect(() => {
    // Live regions are for Android and browsers.
    if (error && platform === 'ios') {
      AccessibilityInfo.announceForAccessibilityWithOptions?.(error, { queue: true });
    }
  }, [error]);

  return (
    <View accessibilityLiveRegion="polite">
      {error && <Text style={profileFormStyles.errorTxt}>{error}</Text>}
    </View>
  );
}
