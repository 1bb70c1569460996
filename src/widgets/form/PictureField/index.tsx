import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { ShowMessage } from '@/core/notices';
import { colors, profileFormStyles } from '@/core/theme';

import { Pressable } from '../../Pressable';
import { QlyImage } from '../../QlyImage';
import { showSheet } from '../../sheet';
import { Field, type FieldProps } from '../Field';

import type { Picture } from './picture';
import { PictureMenu, type PictureRules } from './PictureMenu';

interface Props extends FieldProps, PictureRules {
  label: string;
  value: Picture | undefined;
  onChange: (picture: Picture) => void;
  height?: number;
  /** Said in place of opening anything, where the picture can't be changed here. */
  locked?: string;
}

/** A dashed box that takes a picture from the camera or the photo library. */
export function PictureField({ value, onChange, height = 150, locked, ...props }: Props) {
  const { label, mandatory, info, tip, error, ...rules } = props;
  const menu = useId();

  return (
    <Field label={label} mandatory={mandatory} info={info} tip={tip} error={error}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => (locked ? ShowMessage.message(locked) : showSheet(menu))}
        style={[profileFormStyles.addProfileImageContainer, styles.box, { height }]}
      >
        {value ? (
          <QlyImage key={value.uri} url={value.uri} style={styles.picture} />
        ) : (
          <Svg width={40} height={40} viewBox="0 0 40 40">
            <Path d="M20 6v28M6 20h28" stroke={colors.bgSecondary} strokeWidth={3} strokeLinecap="round" />
          </Svg>
        )}
      </Pressable>
      <PictureMenu id={menu} onPick={(file) => onChange({ uri: file.uri, file })} {...rules} />
    </Field>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, borderWidth: 0, borderRadius: 10 },
});
