import { ScrollView, Text } from 'react-native';

import type { PortfolioDetailsParams } from '@/core/records';
import { artworkPicture } from '@/domain/artworks';
import { NotThere, QlyImage } from '@/widgets';

import { useArtworks } from './useArtworks';

export function CategoryPage({ id }: PortfolioDetailsParams) {
  const { artworks, ...load } = useArtworks(id);

  if (!artworks) return <NotThere {...load} />;
  return (
    <ScrollView>
      {artworks.map((artwork) => (
        <Text key={artwork.id}>
          {artwork.image_title}
          <QlyImage url={artworkPicture(artwork.image_link)} style={{ width: 200, height: 200 }} />
        </Text>
      ))}
    </ScrollView>
  );
}
