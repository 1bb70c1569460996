import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { StackParams } from '@/core/navigation';
import { NotThere, ScreenScroll } from '@/widgets';

import { Explanation } from './Explanation';
import { ClaimCard } from './handle';
import { Links } from './Links';
import { Looks } from './looks';
import { styles } from './styles';
import { Tabs } from './Tabs';
import { track } from './track';
import { usePage } from './usePage';

/** A page of links for the seller's social profiles: claimed, filled and coloured here. */
export function LinkPage() {
  const navigation = useNavigation<NavigationProp<StackParams, 'Stallwick'>>();
  const page = usePage();
  const { data, slug } = page;
  // A page that was there before it had a handle can be coloured from the next time on.
  const [hasLooks, setHasLooks] = useState(true);
  if (hasLooks && data && !slug && (data.account || data.rows.length)) setHasLooks(false);

  useEffect(() => track.visit(), []);

  useEffect(() => {
    // The header shows the way to the public page.
    if (slug) navigation.setParams({ slug });
  }, [navigation, slug]);

  if (!data) return <NotThere {...page} />;
  if (!slug) {
    return (
      <ScreenScroll contentContainerStyle={styles.content}>
        <Explanation />
        <ClaimCard page={page} />
      </ScreenScroll>
    );
  }
  return (
    <Tabs
      tabs={[
        { title: 'Links', render: () => <Links page={page} /> },
        ...(hasLooks ? [{ title: 'Appearence', render: () => <Looks page={page} /> }] : []),
      ]}
    />
  );
}
