/*
 * Confirms a top-up for an amount that is fixed when the page opens, taken from the route
 * parameter or else from the configured minimum. The page asks for the limit of that amount,
 * NewLimit shows it, and Confirm becomes active when it is a number. Confirm opens a sheet, whose
 * continue handler closes it and hands the amount to confirmFdDetails. The busy flag from there
 * and the top-up status both feed the screen's loading state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { ConfirmationModal } from './ConfirmationModal';
import { FixedDepositModal } from './FixedDepositModal';
import { NewLimit } from './NewLimit';
import { openDepositTerms } from './openDepositTerms';
import { TopUpMoneyComp } from './TopUpMoneyComp';
import { useTopUpConfirmation } from './useTopUpConfirmation';
import { useTopUpLimits } from './useTopUpLimits';
import { useTopUpStatus } from './useTopUpStatus';

/**
 * Records the tap in analytics first, then opens the same terms as the amount page.
 */
const openTerms = () => {
  analytics.event('Action_ConfirmFdTnC');
  openDepositTerms();
};

/** Lets the customer confirm an FD top-up whose amount was already chosen on another page. */
export default function TopUpConfirmScreen() {
  const navigation = useNavigation();
  const given = useParams('TopUpConfirmScreen')?.fdAmount;
  // State without a setter: the amount stays the same for the life of the page, even if the config
  // or the parameter changes. The minimum steps in if the parameters or their amount are missing.
  const [fdAmount] = useState(given ?? FdDetailsState.config.topUp.FD_MINIMUM);
  const presentLimit = useSession((data) => data.cardLimit[0]);
  const { limits, ask } = useTopUpLimits();
  const { isBusy, confirmFdDetails } = useTopUpConfirmation();
  const { state } = useTopUpStatus('SelectFDScreen');
  const [sheet, setSheet] = useState<'why' | 'confirm' | null>(null);
  // Undefined until there is an entry for this amount. The sheet would then receive 0, but Confirm
  // is inactive in that case.
  const newLimit = limits[fdAmount];

  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'TopUpConfirmScreen' }));
  // The empty dependency list is enough, because fdAmount can't change. A failed request is
  // repeated through onRetry, not by this effect.
  useEffect(() => {
    ask(fdAmount);
  }, []);

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Confirm your FD amount"
      {...state}
      isLoading={isBusy || state.isLoading}
      footer={
        <>
          <UnderlineButton text="Terms and Conditions" onPress={openTerms} />
          <VynButton
            text="Confirm"
            type={typeof newLimit === 'number' ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => setSheet('confirm')}
          />
        </>
      }
    >
      <PageColumn>
        <View style={styles.card}>
          <VynText color={THEME.text_body_main}>Amount of your new FD</VynText>
          <TopUpMoneyComp amount={fdAmount} size="big" />
        </View>
        <NewLimit newLimit={newLimit} presentLimit={presentLimit} onRetry={() => ask(fdAmount)} />
        <SectionTitle title="" more={{ text: 'Why an FD?', onPress: () => setSheet('why') }} />
      </PageColumn>
      <FixedDepositModal isVisible={sheet === 'why'} closeModal={() => setSheet(null)} />
      <ConfirmationModal
        isVisible={sheet === 'confirm'}
        closeModal={() => setSheet(null)}
        fdAmount={fdAmount}
        creditLimit={typeof newLimit === 'number' ? newLimit : 0}
        continueHandler={() => {
          // Closing the sheet first leaves the screen free to show its loading state while isBusy
          // is true.
          setSheet(null);
          confirmFdDetails(fdAmount);
        }}
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.l },
});
