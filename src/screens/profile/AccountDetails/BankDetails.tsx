import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Form, LoadState } from '@/core/hooks';
import { useHandedBack } from '@/core/navigation';
import { colors, layoutStyles } from '@/core/theme';
import { InfoIcon } from '@/icons';
import { NotThere, Private } from '@/widgets';
import { TextField } from '@/widgets/form';
import { useScrollTo } from '@/widgets/useScrollTo';

import { Card } from './Card';
import { bankFieldsFor, missingInBank, type BankAnswers } from './rules';

interface Props {
  form: Form<BankAnswers>;
  country: string | null | undefined;
  load: { state: LoadState; reload: () => unknown };
}

/** What stands above has been laid out by then. */
const SETTLED = 500;

/** The bank account to which the seller is paid, with the fields that banks of the country use. */
export function BankDetails({ form, country, load }: Props) {
  const section = useRef<View>(null);
  const [isWanted, setWanted] = useState(false);
  const isLoading = load.state === 'loading';
  const scrollTo = useScrollTo();
  useHandedBack<string>('scrollTo', (part) => setWanted(part === 'bank_details'));

  /** Whoever was told that something is missing finds it marked, and may save without it all the same. */
  const show = useEffectEvent(() => {
    const isThere = load.state !== 'failed';
    if (!isThere || form.check(missingInBank(form.answers, country))) scrollTo(section.current);
    setWanted(!isThere);
  });
  useEffect(() => {
    if (!isWanted || isLoading) return;
    const timer = setTimeout(() => show(), SETTLED);
    return () => clearTimeout(timer);
  }, [isWanted, isLoading]);

  return (
    <View ref={section}>
      <View style={styles.notice}>
        <InfoIcon width={18} height={18} filledColor={colors.black} />
        <Text style={styles.text}>
          Your bank details will remain completely private and secure, and will only be used to pay you when a
          customer orders a commission through Quellary.
        </Text>
      </View>
      <Card title="Account Details">
        {load.state === 'failed' || isLoading ? (
          <NotThere {...load} failed="Your bank details could not be loaded." picture={null} />
        ) : (
          <Private>
            {bankFieldsFor(country).map(({ name, label }) => (
              <TextField
                key={name}
                {...form.text(name)}
                label={label}
                forMachines
                autoCorrect={false}
                autoComplete="off"
              />
            ))}
          </Private>
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 10,
    marginTop: 20,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 10,
  },
  text: { ...layoutStyles.regularTxtExtraSmall, flex: 1 },
});
