import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { cardControls } from '../../../shared/controls/cardReadings';
import { channelOf } from '../../../shared/controls/channels';
import { getState } from '../../../shared/controls/controlState';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { ControlSelector } from './ControlSelector';

const online = channelOf('Ecom');

/** Whether the RuPay card pays online, at home and abroad. A press asks before it changes anything. */
export function OnlineUse() {
  const controls = cardControls.RUPAY.use((reading) => reading.data);
  const cardStatus = useCardControls((state) => state.locks.RUPAY?.status);
  const { onControlPress } = useCardControls.getState();

  return RupayActivation.uiData.map(({ domain, title, subTitle, warningText }) => {
    const flags = controls?.[domain];
    if (!flags) return null;
    const state = getState(flags, online, { cardStatus, virtual: true });
    return (
      <ControlSelector
        key={domain}
        header={title}
        subHeader={subTitle}
        warningText={warningText}
        isChecked={state === 'ACTIVE'}
        onChecked={() => onControlPress({ id: online.id, type: domain, state })}
      />
    );
  });
}
