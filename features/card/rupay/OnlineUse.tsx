import { cardControls } from '../../controls/cardReadings';
import { channelOf } from '../../controls/channels';
import { getState } from '../../controls/controlState';
import { useCardControls } from '../../controls/useCardControls';
import { ControlSelector } from './ControlSelector';
import { RupayActivation } from './RupayActivation';

const online = channelOf('Ecom');

/** Whether the RuPay card pays online, at home and abroad. A press asks before it changes anything. */
export function OnlineUse() {
  const controls = cardControls.RUPAY.use((reading) => reading.data);
  const cardStatus = useCardControls((state) => state.cardControls.RUPAY?.status);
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
