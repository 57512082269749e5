/*
 * Runs the setup of a new card as a page driven by the onboarding store. The issuer data from the
 * navigation parameters starts the process, and then `uiState` decides whether a loader, the list
 * of controls or a success message is shown. "Proceed" calls the store's `onProceedPress`, while
 * the activation itself starts from the terms component. Success and "Skip" both lead to
 * StatusScreen; going back returns to the previous page.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { rememberAsSet } from '../../../shared/controls/issuerControls';
import { TermsAndCond } from '../../../shared/upi/rupay/TermsAndCond';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { RupayCard } from './RupayCard';
import { TransactionCard } from './TransactionCard';
import { RUPAY, uiStates, useCardControlsOnboarding } from './useCardControlsOnboarding';

/**
 * Time in milliseconds for which the success message stays before the page moves on.
 */
const SUCCESS_VISIBLE_MS = 1500;

/**
 * Page on which a new card holder chooses what the card can be used for, such as online payments. The page doesn't open
 * again after the customer has made or skipped this choice.
 */
export default function CardControlsOnboarding() {
  const navigation = useNavigation();
  // Undefined if the page was opened without parameters; the effect below handles that case.
  const issuerData = useParams('CardControlsOnboarding')?.issuerData;
  const store = useCardControlsOnboarding();
  const { uiState, cardList, selectedIds, modalState } = store;

  // Reads the store through `getState` so that the effect depends only on the issuer data and the
  // navigation. With `store` as a dependency, each change of the store would start the process
  // again.
  useEffect(() => {
    if (issuerData) {
      useCardControlsOnboarding.getState().startProcess(issuerData);
      return;
    }
    // Without issuer data there is nothing to choose from, so the error is logged and the customer
    // goes on to StatusScreen instead of staying on an empty page.
    const error = createQuorvelError('issuerData not presented');
    EventLogger.errorEvent({ pageName: 'CardControlsOnboarding', methodName: 'startProcess', error });
    navigation.navigate('StatusScreen');
  }, [issuerData, navigation]);

  const isDone = uiState === uiStates.SUCCESS;
  // `isDone` ties the countdown to the success state, so the page doesn't move on while the
  // customer is still choosing.
  useFocusedTimeout(SUCCESS_VISIBLE_MS, () => navigation.navigate('StatusScreen'), isDone);

  // Waits until the choice is recorded before leaving, so that the next page can already rely on
  // it. The store is reset last, which clears the selection for a later visit.
  const skip = async () => {
    await rememberAsSet();
    navigation.navigate('StatusScreen');
    store.resetState();
  };
  // Going back doesn't call `rememberAsSet`, so unlike "Skip" it isn't recorded as a decision.
  // Returning true follows React Native's convention for a back press that has been handled.
  const leave = () => {
    navigation.goBack();
    return true;
  };

  // The footer exists only in the CONTENT state, so "Proceed" can't be pressed again while the
  // loader or the success message is shown. Its type is INACTIVE until at least one control is
  // selected.
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      screenBgColor={THEME.bg_primary_background}
      footer={
        uiState === uiStates.CONTENT && (
          <VynButton
            text="Proceed"
            type={selectedIds.length > 0 ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={store.onProceedPress}
          />
        )
      }
    >
      {uiState === uiStates.LOADING && (
        <View style={styles.state}>
          <LoaderAnimation height="20%" width="45%" />
          <VynText size="m">{store.loaderText}</VynText>
        </View>
      )}
      {isDone && (
        <View style={styles.state}>
          <Icon name="check-circle" size={120} color={THEME.state_success} />
          <AnnouncedText size="m" fontStyle="bold">
            {store.successText}
          </AnnouncedText>
        </View>
      )}
      {uiState === uiStates.CONTENT && (
        <>
          <CommonHeader
            text="Let's set up your card"
            showBack={false}
            textAlign="left"
            left={<UnderlineButton text="Skip" onPress={skip} />}
          />
          <TermsAndCond
            modalState={modalState}
            closeModal={store.closeTerms}
            onProceedPress={store.startActivation}
          />
          <ScrollView contentContainerStyle={styles.content}>
            {cardList.map(({ id, title, note }) => {
              // The RuPay entry is shown with a picture of the card. The other entries use the
              // plain checkbox, whose note appears as a warning.
              const Card = id === RUPAY ? RupayCard : TransactionCard;
              return <Card key={id} id={id} title={title} note={note} />;
            })}
          </ScrollView>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
