/*
 * Says why there are no jobs to show. NoJobs sorts sellers into those who may browse, those on
 * vacation and those shut out for another reason, and picks text and links to suit. The last two
 * share NoJobsBecause, which is exported so that another screen can give its reason in the same
 * look.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { config } from '@/core/config';
import { openHelpArticle, openOrTell } from '@/core/helpers';
import { open } from '@/core/navigation';
import { useSeller } from '@/core/store';
import { layoutStyles, noDataStyles } from '@/core/theme';
import { EmptyState, TextLink } from '@/widgets';
import { NothingFoundPicture } from '@/widgets/NothingFoundPicture';

const Link = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <TextLink onPress={onPress} style={layoutStyles.textDecorationUnderline}>
    {children}
  </TextLink>
);

/** In place of the jobs, with the reason why there are none. */
export const NoJobsBecause = ({ children }: { children: ReactNode }) => (
  <View style={noDataStyles.noDataFoundwrapper}>
    <NothingFoundPicture size={100} />
    <Text style={noDataStyles.noDataFoundInfotxt}>{children}</Text>
  </View>
);

const openHelp = () => openHelpArticle(6596710, 'How do I Active In-Active my Profile');

export function NoJobs({ isFiltered }: { isFiltered: boolean }) {
  // Only 0 shuts the seller out. A missing seller or flag counts as free to browse and gets the
  // general message.
  const mayBrowse = useSeller((seller) => seller?.find_jobs_visible !== 0);
  const onVacation = useSeller((seller) => seller?.is_profile_active === 0);
  if (mayBrowse) {
    // The hint about the filter is left out for a list that can't be filtered, where there is
    // nothing to adjust.
    return (
      <EmptyState
        title="Oops! No data Found"
        text={isFiltered ? 'Adjust your filter to find what you’re looking for.' : undefined}
        picture={<NothingFoundPicture size={100} />}
      />
    );
  }
  // Reached only when find_jobs_visible is 0. If is_profile_active is 0 too, the seller can put it
  // right in the settings; with 1 or no value, the text below names whom to ask.
  if (onVacation) {
    return (
      <NoJobsBecause>
        {'Access to Jobs is currently off because you are in Vacation Mode. ' +
          'To disable Vacation Mode, please update the settings '}
        <Link onPress={() => open('ProfileVisibility')}>here.</Link>
        {'  '}
        <Link onPress={openHelp}>Learn More</Link>
      </NoJobsBecause>
    );
  }
  return (
    <NoJobsBecause>
      {'You cannot view jobs right now - Please contact Quellary Team here '}
      <Link onPress={() => void openOrTell(`mailto:${config.operationsEmail}`)}>
        {config.operationsEmail}
      </Link>
    </NoJobsBecause>
  );
}
