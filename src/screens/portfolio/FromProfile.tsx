import { inOnePiece } from '@/core/helpers';
import { open } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';
import { TextLink } from '@/widgets';

/** For what an artwork needs, but only the profile asks for. */
export const FromProfile = ({ what }: { what: string }) => (
  <>
    {`Please Select ${what} from `}
    <TextLink onPress={() => open('EditProfile')} style={layoutStyles.textDecorationUnderline}>
      {inOnePiece('Edit Profile')}
    </TextLink>
  </>
);
