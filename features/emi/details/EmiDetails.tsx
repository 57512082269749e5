import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { sumOf } from '../../../shared/emi/amounts';
import type { Emi } from '../../../shared/emi/Emi';
import { emis } from '../../../shared/emi/emis';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InstalmentAmountDetailsSingleItem } from '../costs/InstalmentAmountDetailsSingleItem';
import { isOngoing } from '../emiStatus';
import { EMI_DETAILS_GROUND, EmiDetailsHeader } from './EmiDetailsHeader';
import { ForeclosureDrawers } from './ForeclosureDrawers';
import { InstatlmentTimelineSingleItem } from './InstatlmentTimelineSingleItem';
import { onDate, timelineOf } from './timeline';
import { useForeclosure } from './useForeclosure';

/** One EMI: how far it is, and the way to close it early. */
export default function EmiDetails() {
  const navigation = useNavigation();
  const opened = useParams('EmiDetails')?.singleEmiData;
  // It may have been closed since.
  const newest = emis.use(({ data }) =>
    data?.find(({ loanReferenceNumStr }) => loanReferenceNumStr === opened?.loanReferenceNumStr),
  );
  const emi = newest ?? opened;
  useEffect(() => {
    if (!opened) return;
    const { instalmentAmount, loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = opened;
    analytics.event('Page_EmiDetails', { instalmentAmount, loanReferenceNumber, tenure, tenureUnit });
  }, [opened]);

  if (!emi) return <Detour />;
  return (
    <Screen navigation={navigation} barStyle="light-content" statusBgColor={EMI_DETAILS_GROUND}>
      <TopHeader
        text="EMI details"
        onBackPress={navigation.goBack}
        backgroundColor={EMI_DETAILS_GROUND}
        paddingBottom={false}
      />
      <Details emi={emi} />
    </Screen>
  );
}

function Details({ emi }: { emi: Emi }) {
  const navigation = useNavigation();
  const foreclosure = useForeclosure(navigation, emi);
  const date = onDate(emi);
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EmiDetailsHeader data={emi} />
        {date ? <VynText fontStyle="semiBold">{date}</VynText> : null}
        <AmountDetails emi={emi} />
        <TenureTimeline emi={emi} />
      </ScrollView>
      {isOngoing(emi.status) && (
        <View style={styles.foot}>
          <VynButton
            text="Foreclose EMI"
            type={foreclosure.isClosing ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            color={THEME.bg_light_blue}
            textColor={THEME.waitlist_blue}
            width={VynButtonWidthSize.LARGE}
            onPress={foreclosure.ask}
          />
        </View>
      )}
      <ForeclosureDrawers emi={emi} foreclosure={foreclosure} />
    </>
  );
}

/** How much of the amount is paid off. */
function AmountDetails({ emi }: { emi: Emi }) {
  const [amountDetailsCollapsed, setAmountDetailsCollapsed] = useState(true);
  const billed = sumOf(...emi.postedScheduleDetails.map(({ principalAmt }) => principalAmt));
  return (
    <View style={styles.section}>
      <Touchable
        state={{ expanded: !amountDetailsCollapsed }}
        onPress={() => setAmountDetailsCollapsed(!amountDetailsCollapsed)}
        style={styles.head}
      >
        <VynText size="m" fontStyle="bold" textAlign="left" style={styles.title}>
          Amount details
        </VynText>
        <Icon name={amountDetailsCollapsed ? 'keyboard-arrow-down' : 'keyboard-arrow-up'} size={22} />
      </Touchable>
      {!amountDetailsCollapsed && (
        <>
          <InstalmentAmountDetailsSingleItem amountDescription="Amount" amountValue={emi.totalPrincipalAmt} />
          <InstalmentAmountDetailsSingleItem
            calculationSymbol="−"
            amountDescription="Billed, without interest"
            amountValue={billed}
          />
          <InstalmentAmountDetailsSingleItem
            calculationSymbol="="
            amountDescription="Still to come"
            amountValue={sumOf(emi.totalPrincipalAmt, -billed)}
            isTitleBold
          />
        </>
      )}
    </View>
  );
}

/** The instalments that are on bills. */
function TenureTimeline({ emi }: { emi: Emi }) {
  const [tenureCollapsed, setTenureCollapsed] = useState(true);
  const { shown, folded } = timelineOf(emi);
  const items = tenureCollapsed ? shown : [...shown, ...folded];
  const toggle = () => {
    analytics.event(tenureCollapsed ? 'Action_TenureShowMore' : 'Action_TenureHide');
    setTenureCollapsed(!tenureCollapsed);
  };
  if (items.length === 0) return null;
  return (
    <View style={styles.section}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.timeline}>
        Instalments on your bills
      </VynText>
      {items.map((item, index) => (
        <InstatlmentTimelineSingleItem
          key={item.instalmentNumber ?? `at ${index}`}
          item={item}
          hideDashes={index === items.length - 1}
        />
      ))}
      {folded.length > 0 && (
        <UnderlineButton
          text={tenureCollapsed ? 'Show More' : 'Hide'}
          color="primary"
          onPress={toggle}
          btnStyle={styles.toggle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
  timeline: { marginBottom: DIMENSIONS.SPACING.r },
  toggle: { height: 30, alignItems: 'center', justifyContent: 'center' },
  foot: {
    paddingVertical: DIMENSIONS.SPACING.r,
    borderTopWidth: 1,
    borderTopColor: THEME.divider_grey,
  },
});
