/*
 * Renders the limits page of a declined payment in one of two forms, chosen by whether the user is
 * an add-on card holder. An add-on holder only reads an instruction, while the main holder gets
 * one row per limit from the shared store. Pressing a row opens the sheet by the row's index, and
 * the sheet edits the store's copy of that limit. The page's button then sends the collected
 * limits in one request.
 */
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { limitChangesOf } from '../../../shared/controls/limits';
import { capital } from '../../../shared/controls/questionTexts';
import { useParentsName } from '../../../shared/family/familyList';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { VynText } from '../../../ui/VynText';
import { AmountContainer } from './AmountContainer';
import { modalLimitUiData } from './declinedTexts';
import { RemedyPage } from './RemedyPage';
import type { LimitEntry } from './remedyEntries';
import { useInternationalDeclined } from './useInternationalDeclined';

const forexNote =
  'In order to accommodate for the Forex fees, applicable taxes and fluctuations in currency exchange rate, we advise you to set the per transaction limit at least 2% higher than the transaction amount.';

const SectionTitle = ({ text }: { text: string }) => (
  <VynText size="s" fontStyle="bold" textAlign="left">
    {text}
  </VynText>
);

/** Shows the transaction limits. Family members can't change them, because the main card holder sets the limits. */
export const LimitsContainer = () => (useIsAddOnHolder() ? <FamilysLimits /> : <OwnLimits />);

/**
 * No `onSave` is passed, so `RemedyPage` leaves out its footer and button. `getLimits` loads no
 * limits for these users either, so there are no rows to show.
 */
function FamilysLimits() {
  // `getLimits` starts loading the family list without waiting for it, so the name can still be
  // undefined on the first render.
  const parent = useParentsName() ?? 'your family member';
  return (
    <RemedyPage type="LIMITS" title="Your card’s payment limits">
      <VynText textAlign="left">{`Ask ${parent} to increase your card’s limits, or pay a smaller amount.`}</VynText>
    </RemedyPage>
  );
}

function OwnLimits() {
  // `notice` is null once `clean` has reset the store, so a render at that moment needs a fallback
  // domain.
  const domain = useInternationalDeclined((state) => state.notice?.domain) ?? 'domestic';
  const limits = useInternationalDeclined((state) => state.amountLimitData);
  const { openModal, setLimits } = useInternationalDeclined.getState();
  const rowOf = (limit: LimitEntry, index: number) => (
    <AmountContainer key={limit.id} limit={limit} onPress={() => openModal(index)} />
  );
  // `limitEntriesOf` puts the per transaction limit first, and the split depends on that order. It
  // happens after `map`, so the rows keep their index in the whole list: the first channel row
  // calls `openModal(1)`, not `openModal(0)`. With an empty list, `first` is undefined and renders
  // nothing.
  const [first, ...channels] = limits.map(rowOf);
  // `isEmpty` uses the same `limitChangesOf` result that `setLimits` sends, so the two can't
  // disagree about whether there is something to save.
  return (
    <>
      <AmountModal />
      <RemedyPage
        type="LIMITS"
        title="Update transaction limits"
        isEmpty={Object.keys(limitChangesOf(limits)).length === 0}
        onSave={setLimits}
        note={domain === 'international' && <InfoNoteContainer text={forexNote} />}
      >
        <SectionTitle text="Per transaction limit" />
        {first}
        <SectionTitle text={`${capital(domain)} transaction limit`} />
        {channels}
      </RemedyPage>
    </>
  );
}

function AmountModal() {
  const sheet = useInternationalDeclined((state) => state.limitSheet);
  const limits = useInternationalDeclined((state) => state.amountLimitData);
  const { changeAmount, onSavePress, resetModal } = useInternationalDeclined.getState();
  // Visibility follows `sheet`, but the contents follow `shown`, so the header and amount don't
  // vanish while the sheet is closing.
  const shown = useLastNonNull(sheet);
  // The store can replace the list while an old index is still shown. The optional chaining then
  // gives no texts, and the default header is used.
  const texts = shown && modalLimitUiData[limits[shown.index]?.id];
  return (
    <AmountSheet
      isModalVisible={sheet !== null}
      closeModal={resetModal}
      modalHeader={texts?.modalHeader ?? 'Set Transaction Limit'}
      modalSubHeader={texts?.modalSubHeader}
      modalAmount={shown?.amount}
      changeAmount={changeAmount}
      onSavePress={onSavePress}
      error={shown?.error}
    />
  );
}
