import { StyleSheet } from 'react-native';

import { colors } from '@/core/theme';

export const saleStyles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 25,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.stormColor,
    backgroundColor: colors.white,
  },
});
