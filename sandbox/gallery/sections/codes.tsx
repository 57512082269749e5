/*
 * Builds the gallery section for entering one-time codes and for the countdown hook. Code keeps
 * the typed text and leaves the timer, length and kind of input to its props, so one component
 * serves three specimens. Countdown shows the hook by itself, without an input.
 */
import { useState } from 'react';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CodeInputContainer } from '../../../ui/forms/CodeInputContainer';
import { useCountdownTimer } from '../../../ui/offered/useCountdownTimer';
import { VynText } from '../../../ui/VynText';
import { Column } from '../Row';
import type { Section } from '../Section';

/**
 * All props are optional, so Code can stand as a specimen by itself. Props left out reach
 * CodeInputContainer as undefined, which leaves the choice to that component.
 */
function Code({ kind, timer, codeLength }: { kind?: 'Code' | 'Text'; timer?: number; codeLength?: number }) {
  const [code, setCode] = useState('');
  return (
    <CodeInputContainer
      id="otp"
      type="otp"
      label="Enter OTP"
      value={code}
      setValue={setCode}
      timer={timer}
      codeLength={codeLength}
      codeInputType={kind}
      textContentType="oneTimeCode"
      resendAvailable
    />
  );
}

function Countdown() {
  // The hook gives the time to show and a way to start over; "Again" passes the same 10 to reset,
  // so each run has the same length.
  const { time, reset } = useCountdownTimer(10);
  return (
    <Column>
      <VynText size="xl" fontStyle="bold">
        {time}
      </VynText>
      <UnderlineButton text="Again" onPress={() => reset(10)} />
    </Column>
  );
}

export const codes: Section = {
  title: 'Codes',
  specimens: [
    ['Six cells', Code],
    ['Four cells, resend after 3 seconds', () => <Code timer={2} codeLength={4} />],
    ['Plain field', () => <Code kind="Text" timer={300} />],
    ['useCountdownTimer', Countdown],
  ],
};
