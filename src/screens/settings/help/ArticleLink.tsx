import { Text, type StyleProp, type TextStyle } from 'react-native';

import { openHelpArticle } from '@/core/helpers';

interface Props {
  /** What can be pressed in the middle of a text. */
  label: string;
  article: string;
  /** Where the article opens as a page. */
  title: string;
  style: StyleProp<TextStyle>;
}

export const ArticleLink = ({ label, article, title, style }: Props) => (
  <Text accessibilityRole="link" onPress={() => openHelpArticle(article, title)} style={style}>
    {label}
  </Text>
);
