import { Text, type StyleProp, type TextStyle } from 'react-native';

import { open } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

/** For those who came to the wrong page. */
export const LogInLine = ({ style }: { style: StyleProp<TextStyle> }) => (
  <Pressable accessibilityRole="link" onPress={() => open('LogIn')}>
    <Text style={style}>
      Already have an account?{'\u00a0'}
      <Text style={layoutStyles.boldTxt}>LogIn</Text>
    </Text>
  </Pressable>
);
