/*
 * Lays out the page on which the applicant picks the address of the agent's visit, adds a new one
 * or keeps the booked visit. The loaded addresses, the choice and the busy state belong to
 * `useVisitPlace` and come in as `place`, while the calling page supplies the option texts and the
 * handlers. A tap on a row goes to `place.choose`, and the new choice comes back through
 * `place.chosen`.
 */
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { analytics } from '../../../../platform/analytics';
import type { AddressOption } from '../../../../shared/application/delivery/addressTexts';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { RadioRows } from '../../../../ui/forms/RadioRows';
import { Subheader } from '../Subheader';
import { VisitPage } from '../VisitPage';
import { AreaNotServiceable } from './AreaNotServiceable';
import { BookedTimeEnds } from './BookedTimeEnds';
import type { useVisitPlace } from './useVisitPlace';

interface PlacePageProps {
  place: ReturnType<typeof useVisitPlace>;
  /**
   * Each `value` has to be an index into `place.addresses`, because it is compared with
   * `place.chosen` and passed to `place.choose`. `RadioRows` works with row positions, so the page
   * converts in both directions. With the values 0, 1 and 2, a `chosen` of 2 selects the third
   * row, and null gives -1, which matches no row.
   */
  options: readonly AddressOption[];
  onConfirm: () => void;
  onBack?: () => void;
  /** Keeps the booked visit instead of rescheduling it. Undefined if no visit is booked yet. */
  onNotNow?: () => void;
}

/** Page layout for choosing the address of the agent's visit. */
export function PlacePage({ place, options, onConfirm, onBack, onNotNow }: PlacePageProps) {
  const navigation = useNavigation();
  const addNew = () => {
    analytics.event('Action_PkycInputAddress');
    navigation.navigate('PkycAddLocation');
  };
  // `onNotNow` decides about two elements, `BookedTimeEnds` and the "Not now" button, so they
  // appear together or not at all.
  return (
    <VisitPage
      title="Choose pick-up location"
      hasCards
      step={2}
      isLoading={place.isLoading}
      onBack={onBack}
      button={{ text: 'Next', isReady: place.canConfirm, onPress: onConfirm }}
      sheet={<AreaNotServiceable {...place.notServiceable} />}
    >
      <Subheader text="Confirm the address for KYC agent visit" />
      {onNotNow && <BookedTimeEnds />}
      <RadioRows
        label="Address of the agent’s visit"
        options={options.map(({ label }) => label)}
        details={options.map(({ address }) => address)}
        chosen={options.findIndex(({ value }) => value === place.chosen)}
        onChoose={(index) => place.choose(options[index].value)}
      />
      <ActionRow icon="add" title="Add Office Address For Pickup" onPress={addNew} />
      {onNotNow && <UnderlineButton text="Not now" onPress={onNotNow} />}
    </VisitPage>
  );
}
