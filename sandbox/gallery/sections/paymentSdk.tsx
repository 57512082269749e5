/*
 * Builds a panel for trying the payment SDK by hand. Init prepares the SDK and subscribes to its
 * events, and the text below the buttons shows the latest one; before Init has been pressed, no
 * event reaches the panel.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { upiSdk } from '../../../platform/upiSdk';
import { readSdkEvent } from '../../../shared/paymentSdk/sdkMessages';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Column } from '../Row';
import type { Section } from '../Section';

/** Shows a button for each step of a payment with the payment SDK, and the SDK's latest event. */
function SdkPanel() {
  const [event, setEvent] = useState('nothing yet');
  // Starts as an empty function, so it can be called before there is a subscription. A ref keeps
  // the latest one without a new render.
  const stopListening = useRef(() => {});
  // Reads the ref on unmount, so it ends the current subscription, not the one from the first
  // render.
  useEffect(() => () => stopListening.current(), []);

  const init = async () => {
    upiSdk.createHyperServices();
    if (!(await upiSdk.isInitialised())) JusPayHelper.initiateAutoPay();
    // Ends the earlier subscription first; otherwise each further press of Init would add another
    // listener.
    stopListening.current();
    stopListening.current = upiSdk.onEvent((text) => setEvent(readSdkEvent(text)?.event ?? 'unreadable'));
  };
  const process = () => {
    // A rejected payment is ignored here; the panel reports only what arrives as an SDK event.
    JusPayHelper.processAutoPay({ method: 'NETBANKING', debitType: 'TAD', debitDay: 0 }).catch(() => {});
  };
  const steps: [string, () => void][] = [
    ['terminate', () => {}],
    ['Process', process],
    ['Init', init],
    ['Prefetch', JusPayHelper.preFetchAutoPay],
  ];
  return (
    <View style={{ height: SCREEN_HEIGHT / 2 }}>
      <Column>
        {steps.map(([text, onPress]) => (
          <VynButton key={text} type={VynButtonTypes.ACTIVE} text={text} onPress={onPress} />
        ))}
        <VynText>{`The SDK said: ${event}`}</VynText>
      </Column>
    </View>
  );
}

export const paymentSdk: Section = { title: 'Payment SDK', specimens: [['Payment SDK', SdkPanel]] };
