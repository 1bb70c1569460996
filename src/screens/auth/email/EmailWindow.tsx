import { useState } from 'react';

import { useIsOpen } from '@/core/navigation';
import { ModalCard } from '@/widgets';

import { EmailUpdate } from './EmailUpdate';
import { EmailVerification } from './EmailVerification';
import { EmailVerified } from './EmailVerified';
import { keepAddress, tellMessenger, trackChange, trackOwn } from './verification';

interface Props {
  isChange: boolean;
  /** The seller's own address. */
  email: string;
  close: () => void;
  getSellerDetails: () => void;
}

export function EmailWindow({ isChange, email, close, getSellerDetails }: Props) {
  const [newAddress, setNewAddress] = useState<string>();
  const [isProven, setProven] = useState(false);
  const isOpen = useIsOpen();
  const step = isProven ? 'proven' : isChange && newAddress === undefined ? 'address' : 'code';

  function cancel() {
    close();
    if (isProven) keepAddress(newAddress);
    if (step !== 'code') getSellerDetails();
  }

  function succeed() {
    if (newAddress === undefined) trackOwn('Success');
    else {
      trackChange('Success', newAddress);
      void tellMessenger(newAddress);
    }
    // Whoever has closed the window meanwhile has the address all the same.
    if (isOpen()) return setProven(true);
    keepAddress(newAddress);
    getSellerDetails();
  }

  return (
    <ModalCard visible waits onClose={cancel} accessibilityLabel="Email Verification">
      {step === 'address' && <EmailUpdate email={email} sent={setNewAddress} cancel={cancel} />}
      {step === 'code' && (
        <EmailVerification
          newAddress={newAddress}
          email={email}
          goBack={() => setNewAddress(undefined)}
          succeed={succeed}
          cancel={cancel}
        />
      )}
      {step === 'proven' && <EmailVerified close={cancel} />}
    </ModalCard>
  );
}
