import { useState } from 'react';
import { Text, View } from 'react-native';

import { ScreenScroll } from '@/widgets';

import { Picture, Profile, SocialProfiles, useTexts } from './account';
import { Explanation } from './Explanation';
import { HandleCard } from './handle';
import { AddRow, RowList } from './rows';
import { styles } from './styles';
import type { Page } from './usePage';

/** What stands on the page. */
export function Links({ page }: { page: Page }) {
  const [isDragging, setIsDragging] = useState(false);
  const texts = useTexts(page);

  return (
    <ScreenScroll scrollEnabled={!isDragging} contentContainerStyle={styles.content}>
      <Explanation />
      <HandleCard page={page} />
      <Text accessibilityRole="header" style={styles.title}>
        Personal Info
      </Text>
      <View style={styles.card}>
        <Picture page={page} />
        <Profile slug={page.slug} texts={texts} />
      </View>
      <AddRow page={page} type="link" />
      <AddRow page={page} type="heading" />
      <RowList page={page} isDragging={isDragging} onDrag={setIsDragging} />
      <Text accessibilityRole="header" style={styles.title}>
        Social Media
      </Text>
      <SocialProfiles slug={page.slug} texts={texts} />
    </ScreenScroll>
  );
}
