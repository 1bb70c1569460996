import { StyleSheet, Text, View } from 'react-native';

import { useStore } from '@/core/store';
import { layoutStyles, modalStyles } from '@/core/theme';
import { NewPlatformAgreement } from '@/screens/auth';
import { Badge, CentredText } from '@/widgets';

import { Membership } from './membership/Membership';
import type { DashboardData } from './useDashboard';

export function Greeting({ levels }: Pick<DashboardData, 'levels'>) {
  const sellers = useStore((state) => state.sellerDetails);
  const [seller] = sellers;
  return (
    <View style={styles.block}>
      <CentredText accessibilityRole="header" style={styles.greeting}>
        Hi {seller?.first_name?.trim()},
      </CentredText>
      {seller?.new_platform_agreement === 1 && <NewPlatformAgreement sellerDetails={sellers} />}
      <View style={styles.welcome}>
        <Text style={layoutStyles.regularTxtSmall}>Welcome to your artist panel!</Text>
        {seller && <Badge sellerDetails={seller} source="dashboard" />}
      </View>
      <Membership levels={levels} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  welcome: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 8 },
  greeting: { ...modalStyles.modalPrimaryTitleTxt, textAlign: 'left', marginVertical: 0 },
});
