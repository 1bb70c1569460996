import { StyleSheet, Text, View } from 'react-native';

import type { PortfolioImage, ServiceSubCategory, ServiceTag } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import { photographsIn, type Genre } from './rules';
import { StatusLink } from './StatusLink';

interface Props {
  subCategories: ServiceSubCategory[];
  tags: ServiceTag[];
  photographs: PortfolioImage[];
  /** The ids of those whose kinds of work are put away. */
  collapsed: number[];
  onCollapse: (ids: number[]) => void;
  onChoose: (genre: Genre) => void;
}

/** The specialties and their kinds of work, with what each still lacks. */
export function SubCategories(props: Props) {
  const { subCategories, tags, photographs, collapsed, onCollapse, onChoose } = props;

  return subCategories.map((subCategory, index) => {
    const { id, sub_category_name } = subCategory;
    const kinds = tags.filter((tag) => tag.sub_category_id === id);
    const isCollapsed = collapsed.includes(id);
    const mark = kinds.length && collapsed.length ? (isCollapsed ? ' +' : ' -') : '';

    function press() {
      onCollapse(isCollapsed ? collapsed.filter((other) => other !== id) : [...collapsed, id]);
      if (!kinds.length) onChoose({ subCategory });
    }

    return (
      <View key={id} style={[styles.group, index > 0 && styles.divided]}>
        <View style={styles.row}>
          <Pressable
            accessibilityRole="button"
            aria-expanded={kinds.length ? !isCollapsed : undefined}
            hitSlop={6}
            onPress={press}
            style={styles.name}
          >
            <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
              {sub_category_name + mark}
            </Text>
          </Pressable>
          <StatusLink
            of={sub_category_name}
            count={photographsIn(photographs, { subCategory })}
            onPress={() => onChoose({ subCategory })}
          />
        </View>
        {!isCollapsed &&
          kinds.map((tag) => (
            <View key={tag.tag_id} style={[styles.row, styles.kind]}>
              <Pressable
                accessibilityRole="button"
                hitSlop={6}
                onPress={() => onChoose({ subCategory, tag })}
                style={styles.name}
              >
                <Text style={layoutStyles.regularTxtSmall}>{tag.tag_name}</Text>
              </Pressable>
              <StatusLink
                of={tag.tag_name}
                count={photographsIn(photographs, { subCategory, tag })}
                onPress={() => onChoose({ subCategory, tag })}
              />
            </View>
          ))}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  group: { paddingVertical: 8, paddingHorizontal: 14 },
  divided: { borderTopWidth: 1, borderTopColor: colors.borderDivisionColor },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, minHeight: 40 },
  kind: { paddingLeft: 14 },
  // Where both find no room in a line, what it lacks goes below the name.
  name: { flexGrow: 1, flexShrink: 1 },
});
