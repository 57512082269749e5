import { useState } from 'react';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { AutoPayMethodConfig } from './AutoPayMethodConfig';

/** Says that bills can be paid by UPI, as long as the company offers it. */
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
