import { type StyleProp, type TextStyle } from 'react-native';

import { openHelpArticle } from '@/core/helpers';
import { TextLink } from '@/widgets';

interface Props {
  /** What can be pressed in the middle of a text. */
  label: string;
  article: string;
  /** Where the article opens as a page. */
  title: string;
  style: StyleProp<TextStyle>;
}

export const ArticleLink = ({ label, article, title, style }: Props) => (
  <TextLink onPress={() => openHelpArticle(article, title)} style={style}>
    {label}
  </TextLink>
);
