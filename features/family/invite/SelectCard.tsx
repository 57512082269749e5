/*
 * Lets the customer pick a card type that has a fee entry, then stores it and moves on to the
 * confirmation page. The fees are requested again when the page gets the focus; while there are
 * none, a loader or an error with a retry takes the page's place. The choice stays local until
 * "Continue" is pressed, so going back leaves `FamilyInviteState` as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { type FamilyCardType, FamilyInviteState } from '../FamilyInviteState';
import { CardTypeChoice } from './CardTypeChoice';
import { cardFees } from './cardFees';
import { InvitePage } from './InvitePage';

const pageName = 'SelectCardType';

export default function SelectCard() {
  const navigation = useNavigation();
  const { data: fees, hasFailed } = cardFees.useData();
  // Starts from the stored card type, so a customer who returns to the page finds the earlier
  // choice marked.
  const [chosen, setChosen] = useState<FamilyCardType | null>(FamilyInviteState.cardType);
  // A stored choice may be missing from the loaded fees. With 'FM' stored and only 'FP' loaded,
  // "Continue" stays inactive until 'FP' is chosen. An entry whose `joiningFee` is undefined still
  // counts as available.
  const canGoOn = chosen !== null && fees?.[chosen] !== undefined;

  const load = () => {
    // Comes before the fetch, because `fetchIfNeeded` could otherwise settle for the answer it
    // already has.
    cardFees.invalidate();
    cardFees.fetchIfNeeded();
  };
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Card_Select' });
    load();
  });

  const goOn = () => {
    EventLogger.actionEvent({ action: 'continueClick', pageName });
    // Stored before navigating, so that the next page finds the new card type in the shared state.
    FamilyInviteState.cardType = chosen;
    navigation.navigate('FamilyConfirmDetails');
  };

  // Existing fees win over `hasFailed`: the error is shown only if there is nothing to choose
  // from.
  if (!fees)
    return (
      <Screen
        navigation={navigation}
        isLoading={!hasFailed}
        onLoadingBack={navigation.goBack}
        isError={hasFailed}
        errorConfig={{
          errorTitle: 'Oh no!',
          errorDescription: 'We are unable to proceed with your request. Please Retry',
          onRetryPress: load,
        }}
      />
    );
  return (
    <InvitePage
      icon="credit-card"
      title="Choose the card type"
      subtitle="Metal and plastic cards work the same way."
      footer={
        <VynButton
          text="Continue"
          type={canGoOn ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={goOn}
        />
      }
    >
      <View accessibilityRole="radiogroup" accessibilityLabel="Card type" style={styles.cards}>
        {(['FP', 'FM'] as const).map((type) => (
          <CardTypeChoice
            key={type}
            type={type}
            fee={fees[type]}
            isChosen={type === chosen}
            onChoose={() => setChosen(type)}
          />
        ))}
      </View>
    </InvitePage>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
  },
});
