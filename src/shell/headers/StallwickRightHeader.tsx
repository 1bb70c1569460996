import type { RouteProp } from '@react-navigation/native';

import { linkPage } from '@/core/helpers';
import { open, type StackParams } from '@/core/navigation';
import { buttonStyles, colors } from '@/core/theme';
import { EyeIcon } from '@/icons';

import { HeaderButton } from './HeaderButton';

/** Shows the seller's public link page, once it has a name. */
export function StallwickRightHeader({ route }: { route: RouteProp<StackParams, 'Stallwick'> }) {
  const slug = route.params?.slug;
  if (!slug) return null;

  return (
    <HeaderButton
      label="Preview your Stallwick"
      onPress={() => open('WebViewScreen', { link: linkPage(slug), title: 'Your Stallwick' })}
      style={buttonStyles.headerLinkvalePreviewBtn}
    >
      <EyeIcon width={15} height={15} filledColor={colors.black} />
    </HeaderButton>
  );
}
