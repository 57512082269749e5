/*
 * Shows a form for another visiting address. The fields are described as data, while `useNewPlace`
 * holds the typed values and error flags, and takes the submission. An address outside the served
 * area is reported in a sheet above the form. If a booked visit is being changed, a warning about
 * its cancellation comes first.
 */
import { View } from 'react-native';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { InputContainer } from '../../../../ui/forms/InputContainer';
import { Subheader } from '../Subheader';
import { VisitPage } from '../VisitPage';
import { AreaNotServiceable } from './AreaNotServiceable';
import { BookedTimeEnds } from './BookedTimeEnds';
import { useNewPlace } from './useNewPlace';

/**
 * `type` connects a field to its value in `place.typed` and its flag in `place.isWrong`, so it has
 * to match the keys there; `as const` lets the compiler check this. The order here is the order on
 * the page. The number pad is only a choice of keyboard and doesn't keep pasted letters out.
 */
const fields = [
  {
    type: 'line1',
    label: 'House No, Flat No, Building Name',
    maxLength: 40,
    errMsg: 'Please enter your house number or building name',
  },
  { type: 'line2', label: 'Area, Colony, Street', maxLength: 40 },
  { type: 'landmark', label: 'Landmark', maxLength: 40 },
  {
    type: 'pincode',
    label: 'Pincode',
    maxLength: 6,
    keyboardType: 'number-pad',
    errMsg: 'Please enter valid pincode',
  },
] as const;

/** Asks for a new address for the agent's visit. */
export default function PkycAddLocation() {
  const navigation = useNavigation();
  const place = useNewPlace(navigation);

  // Unlike `logVisitPage`, this sends no `Onboarding_Status` event.
  useFocusEffect(() => {
    analytics.event('Page_PkycAddLocation');
    postHogCapture.screen({ pageName: 'Page_PkycAddLocation' });
  });

  // The button gets no `isReady`, so it is active even while the form is empty. Checking the input
  // is left to `place.submit`, and wrong fields are marked through `isError`.
  return (
    <VisitPage
      title="Add another address"
      step={2}
      isLoading={place.isSending}
      hasCards
      onBack={navigation.goBack}
      button={{ text: 'Save and continue', onPress: place.submit }}
      sheet={<AreaNotServiceable {...place.notServiceable} />}
    >
      <Subheader text="Where should the agent visit you?" />
      {GLOBAL_DATA.reschedulePkycAttempt[0] && <BookedTimeEnds />}
      <View>
        {fields.map((field) => (
          <InputContainer
            key={field.type}
            {...field}
            value={place.typed[field.type]}
            setValue={place.setField}
            isError={place.isWrong[field.type]}
          />
        ))}
      </View>
    </VisitPage>
  );
}
