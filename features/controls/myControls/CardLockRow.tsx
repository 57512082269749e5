/*
 * Shows the lock state of one card as a row with an explaining sentence. It uses the same hook as
 * the card's panel in the list, so both get their text, colour and switch value from one place. If
 * the hook gives a question, the row ends in a switch that asks it, otherwise in a lock.
 */
import { useIsMainHolder } from '../../../core/session/cardHolder';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { questionTexts } from '../../../shared/controls/questionTexts';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { LockGlyph, ToggleControlBarSwitch } from './rowEnds';
import { useCardLock } from './useCardLock';

export function CardLockRow({ card }: { card: CardDetails }) {
  const { isOn, text, color, question } = useCardLock(card);
  const ask = useCardControls((state) => state.ask);
  const isMainHolder = useIsMainHolder();
  // Begins with a line break because it is appended to the activation text.
  const credits = isMainHolder ? '\n*Quorvel can receive credits & refunds when locked too.' : '';

  // The order counts: the texts of a question can be read only once a missing question is ruled
  // out, and a parental lock is tested before the switch value because its own explanation
  // replaces both pieces of advice.
  const explain = () => {
    if (!question) return text;
    if (question.about === 'PARENTAL_LOCK') return questionTexts(question).subTitle;
    return isOn ? 'Lost/Stolen Card? Lock card temporarily' : `Activate to start using Quorvel${credits}`;
  };

  return (
    <ToggleControlBar
      header="Quorvel Status"
      icon={<ControlBarIcon id="QuorvelStatus" />}
      centerComp={explain()}
      leftComp={
        question ? (
          <ToggleControlBarSwitch
            label="Quorvel Status"
            text={text}
            textColor={color}
            value={isOn}
            onToggle={() => ask(question)}
          />
        ) : (
          <LockGlyph />
        )
      }
    />
  );
}
