import { useState } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors, modalStyles } from '@/core/theme';

import { BusyButton } from '../BusyButton';
import { CloseButton } from '../CloseButton';
import { FadeIn } from '../FadeIn';
import { KeyboardSpace } from '../KeyboardSpace';
import { NotThere } from '../list';
import { Overlay } from '../overlay';

import { heightOfRow, OptionRow } from './OptionRow';
import { isIn, isSame, type Option, type Value } from './options';
import type { PickerProps } from './Picker';
import { TextField } from './TextField';

interface Props<Of extends Value> extends Pick<PickerProps<Of>, 'load' | 'search' | 'opensAt'> {
  visible: boolean;
  onClose: () => void;
  title: string;
  options: readonly Option<Of>[];
  chosen: readonly Of[];
  onPress: (value: Of) => void;
  /** Several can be chosen: the list stays open until "Done". */
  multiple?: boolean;
  /** Offers to add what is typed when nothing is called so. */
  onAdd?: (typed: string) => void;
}

/** A list over the whole screen to choose from. */
export const OptionList = <Of extends Value>({ visible, ...list }: Props<Of>) => (
  <Overlay visible={visible} onClose={list.onClose}>
    <OpenList {...list} />
  </Overlay>
);

function OpenList<Of extends Value>({
  onClose,
  title,
  options,
  chosen,
  onPress,
  multiple = false,
  search,
  opensAt,
  load,
  onAdd,
}: Omit<Props<Of>, 'visible'>) {
  const [typed, setTyped] = useState('');
  const sought = typed.trim().toLowerCase();
  const found = options.filter(({ label }) => label.toLowerCase().includes(sought));
  const height = heightOfRow(useWindowDimensions().fontScale);
  const first = options.findIndex(({ value }) => isSame(chosen[0] ?? opensAt, value));
  const isNew = sought !== '' && !options.some(({ label }) => label.toLowerCase() === sought);

  const nothing =
    load?.state === 'loading' || load?.state === 'failed' ? (
      <NotThere {...load} failed="This list could not be loaded." />
    ) : onAdd ? null : (
      <Text style={styles.nothing}>Nothing found</Text>
    );

  function add() {
    onAdd?.(typed.trim());
    setTyped('');
  }

  function close() {
    // Whoever finds nothing by that name has written it to be added.
    if (onAdd && isNew && !found.length) add();
    onClose();
  }

  return (
    <FadeIn role="dialog" aria-modal accessibilityLabel={title} style={modalStyles.fullViewModal}>
      <SafeAreaView style={styles.fill}>
        <KeyboardSpace style={styles.fill}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={[modalStyles.modalLabelTxt, styles.title]}>
              {title}
            </Text>
            <CloseButton onPress={onClose} style={styles.close} />
          </View>
          {search && (
            <View style={styles.search}>
              <TextField
                accessibilityLabel={search}
                placeholder={search}
                autoCorrect={false}
                value={typed}
                onChangeText={setTyped}
                onSubmitEditing={onAdd && isNew ? add : undefined}
              />
            </View>
          )}
          <FlatList
            data={found}
            keyExtractor={({ value }) => String(value)}
            initialNumToRender={20}
            {...(opensAt !== undefined && {
              initialScrollIndex: Math.max(first, 0),
              getItemLayout: (_, index) => ({ length: height, offset: height * index, index }),
            })}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={
              onAdd && isNew ? (
                <View style={styles.foot}>
                  <BusyButton label={`Add "${typed.trim()}"`} variant="btnSecondary" onPress={add} />
                </View>
              ) : null
            }
            ListEmptyComponent={nothing}
            renderItem={({ item }) => (
              <OptionRow
                label={item.label}
                disabled={item.disabled}
                role={multiple ? 'checkbox' : 'radio'}
                chosen={isIn(chosen, item.value)}
                onPress={() => onPress(item.value)}
              />
            )}
          />
          {multiple && (
            <View style={styles.foot}>
              <BusyButton label="Done" onPress={close} />
            </View>
          )}
        </KeyboardSpace>
      </SafeAreaView>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDivisionColor,
  },
  title: { flex: 1, paddingLeft: 20, paddingVertical: 10 },
  close: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  search: { paddingHorizontal: 20, paddingTop: 15, paddingBottom: 5 },
  nothing: { ...StyleSheet.flatten(modalStyles.ModalInfoTxt), marginTop: 30 },
  foot: { paddingHorizontal: 20 },
});
