import { Dimensions, Platform, type DimensionValue, type ViewStyle } from 'react-native';

import { colors } from './colors';

export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const row = { flexDirection: 'row', alignItems: 'center' } as const;

export const bottomRule = { borderBottomWidth: 1, borderBottomColor: colors.borderDivisionColor };

/** A cell that neither outgrows nor undercuts its share of the row. */
export const cell = (share: DimensionValue) => ({ maxWidth: share, flexBasis: share });

/** The scrolling body of a form. The window's height is read once, so that a keyboard doesn't move it. */
export const formBody: ViewStyle = {
  flexGrow: 1,
  minHeight: Dimensions.get('window').height * 0.7,
  width: '100%',
  paddingHorizontal: '5%',
};

/** A shadow that falls two points down: browsers know only `boxShadow`, Android only the elevation. */
export function shadow(color: string, opacity: number, radius: number, elevation: number): ViewStyle {
  if (Platform.OS === 'web') {
    return { boxShadow: `0 2px ${radius}px color-mix(in srgb, ${color} ${opacity * 100}%, transparent)` };
  }
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: opacity,
    shadowRadius: radius,
    elevation,
  };
}
