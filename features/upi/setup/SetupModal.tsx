import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { sdkEnums } from '../../../shared/paymentSdk/sdkMessages';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import { useUpiLock } from '../../../shared/upi/useUpiLock';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { BottomLogo } from './BottomLogo';
import { StepFailed } from './StepFailed';

interface SetupModalProps {
  isVisible: boolean;
  /** Called once UPI is ready, for example to start a payment. */
  executor: () => unknown;
  /** Called when the customer cancels. */
  onBackPress?: () => void;
  /** Called before the UPI setup opens. Defaults to `onBackPress`, which leaves the page. */
  onContinue?: () => void;
  /** UPI flow that starts after the customer has set up UPI on this phone. */
  processType?: string;
}

type Step = 'PREPARING' | 'RUNNING' | 'NOT_READY' | 'FAILED';

const lacksPermission = (error: unknown) =>
  stringAt('data.errorCode', error) === sdkEnums.errorCodes.NO_PERMISSIONS;

/**
 * Prepares UPI, then calls `executor`. The sheet only appears after an error, or if the customer must first set up UPI
 * on this phone.
 */
export function SetupModal({
  isVisible,
  executor,
  onBackPress,
  onContinue = onBackPress,
  processType = 'MANAGEMENT',
}: SetupModalProps) {
  const [step, setStep] = useState<Step>('PREPARING');
  const [attempt, setAttempt] = useState(0);
  const work = useRef(executor);
  useEffect(() => {
    work.current = executor;
  });

  useEffect(() => {
    if (!isVisible) return;
    let isOpen = true;
    const prepare = async () => {
      setStep('PREPARING');
      const { status } = await upiSession.ensureData();
      if (!isOpen) return;
      if (status !== 'LINKED' || useUpiLock.getState().disableUPIUseState) return setStep('NOT_READY');
      setStep('RUNNING');
      await work.current();
    };
    prepare().catch((error) => {
      if (!isOpen || isSessionExpired(error)) return;
      // The step NOT_READY offers the UPI setup, which asks for the missing permission.
      setStep(lacksPermission(error) ? 'NOT_READY' : 'FAILED');
    });
    return () => {
      isOpen = false;
    };
  }, [isVisible, attempt]);

  return (
    <Drawer
      isVisible={isVisible && (step === 'FAILED' || step === 'NOT_READY')}
      closeModal={() => onBackPress?.()}
      label="Quorvel UPI"
    >
      <DrawerMarker />
      {step === 'FAILED' && (
        <StepFailed
          title="Something went wrong"
          subTitle="Please try again"
          actionButton={{ text: 'Retry', onPress: () => setAttempt(attempt + 1) }}
        />
      )}
      {step === 'NOT_READY' && (
        <StepFailed
          title="UPI isn’t ready on this phone"
          subTitle="Please complete a few steps to use UPI on this phone."
          actionButton={{
            text: 'Continue',
            onPress: () => {
              onContinue?.();
              RupayActivation.eventSubscriber.emitEvent(processType);
            },
          }}
        />
      )}
      <BottomLogo />
    </Drawer>
  );
}
