import { StyleSheet, Text } from 'react-native';

import { config } from '@/core/config';
import { inOnePiece } from '@/core/helpers';
import { open } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';
import { Tick } from '@/widgets/form';

import type { RegistrationForm } from './form';

const showTermsModal = () =>
  open('WebViewScreen', { link: `${config.publicProdUrl}/artist-terms`, title: 'Artist Terms & Conditions' });

const showPrivacyModal = () =>
  open('WebViewScreen', { link: `${config.publicProdUrl}/privacy`, title: 'Privacy Policy' });

export const TermsTick = ({ form }: { form: RegistrationForm }) => (
  <Tick
    {...form.pick('terms_privacy')}
    accessibilityLabel="By signing up I agree to Quellary’s Terms and Privacy Policy."
    label={
      <>
        By signing up I agree to Quellary’s
        <Text accessibilityRole="link" onPress={showTermsModal} style={styles.link}>
          {' Terms '}
        </Text>
        and
        <Text accessibilityRole="link" onPress={showPrivacyModal} style={styles.link}>
          {` ${inOnePiece('Privacy Policy')}`}
        </Text>
        .
      </>
    }
  />
);

const styles = StyleSheet.create({
  link: { ...layoutStyles.linkBoldText, ...layoutStyles.primaryText },
});
