import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inputStyles, profileFormStyles } from '@/core/theme';

import { InfoMark } from '../tooltip/InfoMark';

import { Mandatory } from './Mandatory';
import { useErrorSeen } from './useErrorSeen';

/** What every field of a form can be given. */
export interface FieldProps {
  label?: string;
  /** Only marks it: what must be answered is for the form to check. */
  mandatory?: boolean;
  /** A line under the label. */
  info?: ReactNode;
  /** Says more behind a small "i" beside the label. */
  tip?: string;
  error?: string;
}

interface Props extends FieldProps {
  /** A small control at the right of the label. */
  action?: ReactNode;
  children: ReactNode;
}

/** The frame of a field: its label above, its error below. */
export function Field({ label, mandatory, info, tip, error, action, children }: Props) {
  const field = useErrorSeen(error);

  return (
    <View ref={field}>
      {(label || info || action) && (
        <View style={styles.head}>
          <View style={styles.texts}>
            {label && (
              <View style={styles.label}>
                <Text style={[inputStyles.txtLabel, styles.name]}>
                  {label}
                  {mandatory && <Mandatory />}
                </Text>
                {tip && <InfoMark text={tip} size={18} style={styles.tip} />}
              </View>
            )}
            {info && <Text style={[profileFormStyles.editProfileContainerInfo, styles.info]}>{info}</Text>}
          </View>
          {action}
        </View>
      )}
      {children}
      <View accessibilityLiveRegion="polite">
        {error && <Text style={profileFormStyles.errorTxt}>{error}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  texts: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  name: { flexShrink: 1 },
  tip: { marginBottom: 8 },
  info: { marginBottom: 8 },
});
