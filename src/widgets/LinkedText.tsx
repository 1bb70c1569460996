import { Text, type StyleProp, type TextStyle } from 'react-native';

import { openLink } from '@/core/helpers';
import { piecesOf } from '@/domain/links';

import { TextLink } from './TextLink';

interface Props {
  text: string;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

/** A text whose web and mail addresses can be opened. */
export const LinkedText = ({ text, style, linkStyle }: Props) => (
  <Text selectable style={style}>
    {piecesOf(text).map(({ text: words, href }, index) =>
      href ? (
        <TextLink key={index} onPress={() => openLink(href)} style={linkStyle}>
          {words}
        </TextLink>
      ) : (
        words
      ),
    )}
  </Text>
);
