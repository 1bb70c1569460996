import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { inOnePiece } from '@/core/helpers';
import { open } from '@/core/navigation';
import { layoutStyles } from '@/core/theme';
import { TextLink } from '@/widgets';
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
        <TextLink onPress={showTermsModal} style={styles.link}>
          {' Terms '}
        </TextLink>
        and
        <TextLink onPress={showPrivacyModal} style={styles.link}>
          {` ${inOnePiece('Privacy Policy')}`}
        </TextLink>
        .
      </>
    }
  />
);

const styles = StyleSheet.create({
  link: { ...layoutStyles.linkBoldText, ...layoutStyles.primaryText },
});
