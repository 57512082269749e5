import { useState } from 'react';
import { AutoPayMethodConfig } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import { ActionRow } from '../../../ui/boxes/ActionRow';

/** Shows a row that introduces UPI AutoPay. Hidden if UPI AutoPay is disabled in the remote config. */
export function UPIAutopay({ onPress }: { onPress: () => void }) {
  const [isOffered] = useState(AutoPayMethodConfig.isAutoPayEnabled);
  if (!isOffered) return null;
  return (
    <ActionRow
      icon="refresh"
      title="Introducing UPI AutoPay"
      text="AutoPay Setup in 2 simple clicks!"
      onPress={onPress}
    />
  );
}
