/*
 * Shows the bill day settings as a full page and ties the shared bill day store to the life of
 * that page. Mounting loads the settings, a failed load leaves the page, and unmounting resets the
 * store. The choices and buttons come from `BillDayViews`, which draws them inside the frame
 * defined here: buttons in the screen footer, the rest in a scrollable card.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OwnBill } from '../../../shared/repayment/bill/OwnBill';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { BillDayViews, type FrameProps } from './BillDayViews';
import { useBillDay } from './useBillDay';

/**
 * Page to change the day of the month on which the bill is generated. Only the main card holder can change it, and only
 * once.
 */
export default function BillingDetailsProfile() {
  return (
    <OwnBill title="Billing details">
      <BillDay />
    </OwnBill>
  );
}

function BillDay() {
  const navigation = useNavigation();

  // A new `navigation` object would run the cleanup and load everything again, which drops the
  // customer's selection.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'BillingDetailsProfile' });
    // `open` doesn't reject when loading fails: it shows the message itself and resolves to false,
    // so no catch is needed here.
    useBillDay
      .getState()
      .open()
      .then((isOpen) => !isOpen && navigation.leave());
    return useBillDay.getState().close;
  }, [navigation]);

  return <BillDayViews Frame={Page} pageName="BillingDetailsProfile" onClose={navigation.goBack} />;
}

function Page({ buttons, children }: FrameProps) {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background} footer={buttons}>
      <CommonHeader text="Billing details" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>{children}</View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.l },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
});
