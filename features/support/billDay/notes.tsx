/*
 * Provides the two notes for pages about billing and charges: one shows a text from its parent,
 * the other an announced change of the interest rate from the remote config.
 */
import { useState } from 'react';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { serverTime } from '../../../core/helpers/serverTime';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynText } from '../../../ui/VynText';

export const BillGenerationNote = ({ textMsg }: { textMsg: string }) => (
  <InfoNoteContainer header="Note:" text={textMsg} style={{ containerWidth: '100%' }} />
);

function announcedChange() {
  const { show, enabledBanks, effectiveDate, text, publishDate } = remoteConfigValues.interestRateChangeData;
  // The note is still shown at the exact moment of `effectiveDate`. A date that can't be parsed
  // gives NaN, which makes the comparison false and hides the note.
  const isAhead = serverTime() <= new Date(effectiveDate).getTime();
  const isTheirs = enabledBanks.some((bank) => bank === GLOBAL_DATA.bankCode);
  return show && isTheirs && isAhead ? { text, publishDate } : null;
}

/** Shows a future change of the interest rate, if the card's bank has announced one. */
export function InterestRateNote() {
  // Passing the function itself evaluates it once per mount, so the note doesn't vanish while the
  // customer reads it.
  const [change] = useState(announcedChange);
  if (!change) return null;
  return (
    <InfoNoteContainer header="Note:" text={change.text}>
      <VynText size="xxs" fontStyle="bold" textAlign="left">{`Published on: ${change.publishDate}`}</VynText>
    </InfoNoteContainer>
  );
}
