import { useState } from 'react';
import { ControlQuestion } from '../../../shared/controls/ControlQuestion';
import { Drawer } from '../../../ui/sheets/Drawer';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ChannelControl } from './ChannelControl';
import type { TransactionControl } from './useControlsServices';

interface CardStatusControlProps {
  control: TransactionControl;
  firstName: string;
  onToggle: (control: TransactionControl) => Promise<void>;
}

/** Switch that activates or deactivates a family member's card, after the customer has confirmed this in a sheet. */
export function CardStatusControl({ control, firstName, onToggle }: CardStatusControlProps) {
  /**
   * State of the card when the sheet was opened. The sheet's text uses this copy, so that the text doesn't change
   * during the request and the closing animation.
   */
  const [asked, setAsked] = useState(control);
  const [isOpen, setIsOpen] = useState(false);
  const { isBusy, run, forget } = useSheetChange();
  const verb = asked.isLockedByParent ? 'activate' : 'deactivate';
  const [Verb, opposite] = asked.isLockedByParent ? ['Activate', 'deactivate'] : ['Deactivate', 'reactivate'];

  const ask = () => {
    setAsked(control);
    setIsOpen(true);
  };
  const close = () => {
    forget();
    setIsOpen(false);
  };
  const confirm = async () => {
    if (await run(() => onToggle(asked))) close();
  };
  return (
    <>
      <ChannelControl control={control} onToggle={ask} />
      <Drawer isVisible={isOpen} closeModal={close} label={`${Verb} Card`}>
        <ControlQuestion
          icon="QuorvelStatus"
          isOn={!asked.isLockedByParent}
          title={`${Verb} Card`}
          text={`Are you sure you want to ${verb} ${firstName}’s Quorvel?`}
          onCancel={close}
          confirm={Verb}
          onConfirm={confirm}
          isBusy={isBusy}
        >
          {!asked.isLockedByParent && (
            <VynText size="xxs" color={THEME.text_warn}>
              Deactivating the card will ensure that {firstName} will not be able to perform transactions.
            </VynText>
          )}
          <VynText size="xxs" color={THEME.text_body_main}>
            {`You can ${opposite} it later.`}
          </VynText>
        </ControlQuestion>
      </Drawer>
    </>
  );
}
