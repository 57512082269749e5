import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DetailsConfirmationModal } from './DetailsConfirmationModal';
import { deltaObj } from './deltaObj';
import { useDocumentNeeded } from './useDocumentNeeded';

/** Shows the personal details that an agent checks during the video call. */
export default function DeltaDetails() {
  const page = useDocumentNeeded();
  const details = Object.entries(deltaObj).filter(([field]) => page.deltaData?.[field]);
  const proceed = () => {
    EventLogger.actionEvent({ action: 'Confirm_Details', pageName: 'DeltaDetails' });
    page.handleModalAction('OPEN');
  };
  return (
    <Screen
      navigation={useNavigation()}
      isLoading={page.loading}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={() => true}
      footer={<VynButton text="Proceed" onPress={proceed} />}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <CommonHeader text="Your Details" showBack={false} />
        <VynText size="m" fontStyle="semiBold" style={styles.line}>
          Take a second look at your details
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.line}>
          These will be verified during the KYC process.
        </VynText>
        <View style={styles.details}>
          {details.map(([field, { title, icon }]) => (
            <View key={field} style={styles.row}>
              <RoundIcon name={icon} color={THEME.text_blue} backgroundColor={THEME.bg_blue_tint} />
              <View style={styles.texts}>
                <VynText size="xxs" color={THEME.text_gray} textAlign="left">
                  {title}
                </VynText>
                <VynText size="m" fontStyle="semiBold" textAlign="left">
                  {page.deltaData?.[field]}
                </VynText>
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
      <DetailsConfirmationModal
        isVisible={page.showConfimationModal}
        handleModalClose={page.handleModalAction}
        handleProceed={page.handleProceed}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.l },
  line: { width: DIMENSIONS.CONTAINER_WIDTH, marginBottom: DIMENSIONS.SPACING.xs },
  details: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r, marginTop: DIMENSIONS.SPACING.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
