/*
 * Shows one EMI with its amounts and timeline, and lets the customer foreclose it while it is
 * ongoing. `EmiDetails` finds the EMI from the route's parameters and the current list, and
 * redirects if there is none. `Details` creates the foreclosure state once and shares it between
 * the footer button, which starts the flow, and the drawers, which carry it on.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { AmountDetails } from '../../../shared/emi/details/AmountDetails';
import { EMI_DETAILS_GROUND, EmiDetailsHeader } from '../../../shared/emi/details/EmiDetailsHeader';
import { TenureTimeline } from '../../../shared/emi/details/TenureTimeline';
import { onDate } from '../../../shared/emi/details/timeline';
import { useOpenedEmi } from '../../../shared/emi/details/useOpenedEmi';
import type { Emi } from '../../../shared/emi/Emi';
import { isOngoing } from '../../../shared/emi/emiStatus';
import { emis } from '../../../shared/emi/emis';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ForeclosureDrawers } from './ForeclosureDrawers';
import { useForeclosure } from './useForeclosure';

export default function EmiDetails() {
  // Subscribes to the list, so the page renders again when the EMIs are refetched after a
  // foreclosure.
  const list = emis.useData(({ data }) => data);
  const emi = useOpenedEmi(useParams('EmiDetails')?.singleEmiData, list);
  return emi ? <Details emi={emi} /> : <Redirect />;
}

/**
 * Separate from `EmiDetails` because `useForeclosure` needs an EMI, and hooks can't be called
 * after an early return.
 */
function Details({ emi }: { emi: Emi }) {
  const navigation = useNavigation();
  // `isClosing` turns the footer button into a loader, even if the customer has closed the sheet
  // while the request is running.
  const foreclosure = useForeclosure(navigation, emi);
  // Empty for a completed EMI, for instance; the line under the header is then left out.
  const date = onDate(emi);
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={EMI_DETAILS_GROUND}
      hasSafeArea
      footer={
        isOngoing(emi.status) && (
          <VynButton
            text="Foreclose EMI"
            type={foreclosure.isClosing ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            {...tinted}
            onPress={foreclosure.ask}
          />
        )
      }
    >
      <TopHeader
        text="EMI details"
        onBackPress={navigation.goBack}
        backgroundColor={EMI_DETAILS_GROUND}
        paddingBottom={false}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EmiDetailsHeader data={emi} />
        {date ? <VynText fontStyle="semiBold">{date}</VynText> : null}
        <AmountDetails emi={emi} />
        <TenureTimeline emi={emi} />
      </ScrollView>
      <ForeclosureDrawers emi={emi} foreclosure={foreclosure} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
