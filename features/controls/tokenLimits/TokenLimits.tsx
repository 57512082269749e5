/*
 * Lets the customer set a daily and a per transaction limit for one type of token payment.
 * TokenLimits takes the limit from the navigation parameters and renders the form only if there is
 * one. The form leaves loading, validation and saving to useTokenLimits and draws the state that
 * the hook returns, while the header, subtitle and default note come from the parameter.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { limits as cardLimits } from '../../../shared/controls/cardQueries';
import { lowerLimitNote } from '../../../shared/controls/limits';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { LimitInputBox } from './LimitInputBox';
import { type TokenLimit, useTokenLimits } from './useTokenLimits';

const errorConfig = {
  errorTitle: 'Something went wrong',
  errorDescription: 'We couldn’t load your card’s limits. Please try again later.',
  retryBtnText: 'Go back',
};

/**
 * Raises the first character of each word: "set tap & pay limit" becomes "Set Tap & Pay Limit".
 * The match may include the space before the letter, which upper-casing leaves as it is.
 */
const capitalised = (text: string) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

/**
 * Separate from TokenLimits so that its hooks can rely on `modalUi` being there.
 */
function TokenLimitForm({ modalUi }: { modalUi: TokenLimit }) {
  const navigation = useNavigation();
  const { id, title, subTitle, note } = modalUi;
  // Serves the header, the back press and the hook's callback. Returning true follows React
  // Native's convention for back handlers, where it means that the press has been dealt with.
  const leave = () => {
    navigation.pop();
    return true;
  };
  // Closes the page after the limits are saved, unless the customer has opened another page meanwhile.
  const limits = useTokenLimits(modalUi, () => navigation.isFocused() && leave());
  // `state` is LOADING during a save as well as during the first load, so the page shows its
  // loading state in both cases.
  const { state, creditLimit, canSave } = limits;
  // These are the limits per payment, not the daily ones. The note below the fields compares the
  // typed per transaction limit with them.
  const ofPayments = cardLimits.useData(({ data }) => data);

  useEffect(() => {
    // For "domesticTransactionLimits.tapAndPayLimit" the event gets usage
    // "domesticTransactionLimits" and tokenType "tapAndPayLimit".
    const [usage, tokenType] = id.split('.');
    EventLogger.pageEvent({ pageName: 'TokenLimits', usage, tokenType });
  }, [id]);

  // The button's INACTIVE type isn't what stops an invalid save, as handleSave checks canSave
  // itself. The credit limit is hidden at 0, the hook's value for an unknown limit. `||` falls
  // back to the page's own note when lowerLimitNote has nothing to say.
  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      onBackPress={leave}
      isLoading={state === 'LOADING'}
      isError={state === 'ERROR'}
      errorConfig={errorConfig}
      footer={
        <VynButton
          text="Save"
          type={canSave ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={limits.handleSave}
        />
      }
    >
      <CommonHeader text={title} onBackPress={leave} />
      <ScrollView contentContainerStyle={styles.content}>
        <VynText fontStyle="semiBold" textAlign="left">
          {capitalised(subTitle)}
        </VynText>
        <View style={styles.label}>
          <VynText fontStyle="bold" textAlign="left">
            Set Daily Limit
          </VynText>
          {creditLimit > 0 && (
            <View style={styles.credit}>
              <VynText size="xxs" color={THEME.text_gray}>
                Credit Limit
              </VynText>
              <MoneyComp amount={creditLimit} size="xxs" />
            </View>
          )}
        </View>
        <LimitInputBox label="Set Daily Limit" inputText={limits.daily} setInputText={limits.setDaily} />
        <VynText fontStyle="bold" textAlign="left">
          Set Per Transaction Limit
        </VynText>
        <LimitInputBox
          label="Set Per Transaction Limit"
          inputText={limits.perTransaction}
          setInputText={limits.setPerTransaction}
        />
        <InfoNoteContainer text={lowerLimitNote(Number(limits.perTransaction), ofPayments) || note} />
      </ScrollView>
    </Screen>
  );
}

/** Page to set the per transaction limit and the daily limit for a type of token payments, such as tap and pay. */
export default function TokenLimits() {
  const navigation = useNavigation();
  // Undefined if the page was opened without parameters. The effect then uses replace instead of
  // navigate, which keeps this empty page out of the back history.
  const limit = useParams('TokenLimits')?.modalUi;
  useEffect(() => {
    // Deep links can't pass `limit`. The page with all limits opens instead, where the customer can select a limit.
    if (!limit) navigation.replace('AdvancedCardControls');
  }, [limit, navigation]);
  // Renders nothing until the effect has replaced the page.
  return limit ? <TokenLimitForm modalUi={limit} /> : null;
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  label: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  credit: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
