import { View } from 'react-native';

import type { JobFilterData, JobsFilter } from '@/core/records';
import { Switch } from '@/widgets/form';

import { changed, sortOptions, tickCategory, type FilterKey } from '../filter';

import { Choice } from './Choice';
import { OwnCategories, type Categories } from './OwnCategories';
import { Prices } from './Prices';
import { Radius } from './Radius';

interface Props {
  pane: FilterKey;
  filter: JobsFilter;
  onChange: (filter: JobsFilter) => void;
  categories: Categories;
}

/** The controls for one of the things by which jobs are narrowed. */
export function FilterItem({ pane, filter, onChange, categories }: Props) {
  const { jobFilterData: data, sort } = filter;
  const change = (changes: Partial<JobFilterData>) => onChange(changed(filter, changes));
  switch (pane) {
    case 'Category':
      return (
        <OwnCategories
          categories={categories}
          chosen={data.filter_category_id}
          onPress={(id) => change(tickCategory(data, id))}
        />
      );
    case 'Price':
      return <Prices value={data.price} onChange={(price) => change({ price })} />;
    case 'Radius':
      return <Radius data={data} onChange={change} />;
    case 'Status':
      return (
        <Choice
          options={[
            ['all', 'All'],
            ['open', 'Open'],
            ['hired', 'Hired'],
          ]}
          chosen={data.status}
          onChoose={(status) => change({ status })}
        />
      );
    case 'Applied':
      return (
        <Choice
          options={[
            ['applied', 'Applied'],
            ['not-applied', 'Not-Applied'],
          ]}
          chosen={data.applied}
          onChoose={(applied) => change({ applied })}
        />
      );
    case 'JobWithNoOffer':
      return (
        <View style={{ paddingHorizontal: 16 }}>
          <Switch
            label="Jobs with no offers only"
            value={data.job_applicant !== ''}
            onChange={(isOn) => change({ job_applicant: isOn ? [0] : '' })}
          />
        </View>
      );
    case 'OtherFilters':
      return (
        <Choice
          options={sortOptions.map(({ order, label }) => [order, label] as const)}
          chosen={sort.order}
          onChoose={(order) => {
            const { value } = sortOptions.find((option) => option.order === order)!;
            onChange({ ...filter, sort: { value, order } });
          }}
        />
      );
  }
}
