import { View } from 'react-native';

import type { DashboardData } from '../useDashboard';

import { Card } from './Card';
import { cardsFor, salesPlace } from './cards';
import { figures, reviewCount, type Facts } from './figures';
import { SingleItemSkeletonLoader } from './SingleItemSkeletonLoader';
import { cardStyles } from './styles';

/** The key figures. Each comes by itself and leads to what it counts. */
export function Cards({ loads, seller, service }: DashboardData) {
  const facts: Facts = {
    seller,
    service,
    counts: loads.counts.data,
    rating: loads.rating.data && (loads.rating.data[0] ?? null),
    earnings: loads.earnings.data.total,
    views: loads.views.data,
  };
  const knowsSales = service !== undefined || loads.service.state !== 'loading';
  return (
    <View style={cardStyles.grid}>
      {cardsFor(facts).map((card, place) => {
        if (!knowsSales && place >= salesPlace) return <SingleItemSkeletonLoader key={`place ${place}`} />;
        const figure = card.id === 'Support' ? undefined : figures[card.id](facts);
        const loading = card.id !== 'Support' && figure === undefined && loads[card.load].state === 'loading';
        if (loading && card.id !== 'Profile') return <SingleItemSkeletonLoader key={card.id} />;
        return (
          <Card
            key={card.id}
            card={card}
            figure={figure}
            note={card.id === 'Reviews' ? reviewCount(facts.rating) : undefined}
            loading={loading}
          />
        );
      })}
    </View>
  );
}
