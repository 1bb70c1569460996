import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { openLink } from '@/core/helpers';
import { ShowMessage } from '@/core/notices';
import type { WebViewScreenParams } from '@/core/records';
import { getSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { WebPage } from '@/device/WebPage';
import { NotThere } from '@/widgets';

import { CheckoutLeaveModal } from './CheckoutLeaveModal';
import { finish } from './finish';
import { hostOf, readAddress, type Ending, type PaymentStatus } from './rules';

export function Page({ params }: { params: WebViewScreenParams }) {
  const { link, title, isICS, isPreview } = params;
  const navigation = useNavigation<{ setParams: (changed: Partial<WebViewScreenParams>) => void }>();
  const onTop = useIsFocused();
  const paymentStatus = useRef<PaymentStatus>('');
  const [ending, setEnding] = useState<Ending>();
  const [generation, setGeneration] = useState(0);

  const readNext = (address: string) => {
    if (title === 'Checkout') ShowMessage.consoleLog(address);
    const step = readAddress(address, params, paymentStatus.current);
    if (step.paymentStatus !== paymentStatus.current) {
      paymentStatus.current = step.paymentStatus;
      navigation.setParams({ paymentStatus: step.paymentStatus });
    }
    // A page goes on loading while its screen is closing: only the first ending counts.
    setEnding((known) => known ?? step.ending);
  };

  // The device takes a calendar file over by itself and leaves an empty page.
  useEffect(() => {
    if (!isICS) return;
    const timer = setTimeout(() => setEnding({}), 1000);
    return () => clearTimeout(timer);
  }, [isICS]);

  // Under another screen it waits, or going back would close that one.
  useEffect(() => {
    if (onTop && ending) finish(ending);
  }, [onTop, ending]);

  const startAgain = () => {
    MixPanelTrack.webViewReload(getSeller()?.seller_id, hostOf(link));
    setGeneration(generation + 1);
  };

  return (
    <>
      <WebPage
        key={generation}
        link={link}
        spinnerColor={colors.primary}
        runsNothing={isICS}
        leadsNowhere={isPreview}
        onAddress={readNext}
        onOtherApp={openLink}
        onProcessGone={startAgain}
        renderFailure={(again) => <NotThere state="failed" reload={again} />}
      />
      <CheckoutLeaveModal />
    </>
  );
}
