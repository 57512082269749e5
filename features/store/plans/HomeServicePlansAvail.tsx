import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useWayBack } from '../../../core/navigation/useWayBack';
import { settings } from '../../../core/settings';
import { itemDetails } from '../../../shared/store/products/itemDetails';
import { StoreCard } from '../../../shared/store/StoreCard';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { LinkedText } from '../../../ui/LinkedText';
import { Reading } from '../../../ui/placeholders/Reading';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { TopPage } from '../../../ui/TopPage';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const pageName = 'HomeServicePlansAvail';

/** Something has broken: how the customer's plan is used, and the way to its partner. */
export default function HomeServicePlansAvail() {
  const { itemNo, returnScreen, redeemText } = useParams('HomeService') ?? {};
  const goBack = useWayBack(returnScreen);
  if (!itemNo) return <Detour to="FacilitiesOrderHistory" />;
  return <Avail itemNo={itemNo} redeemText={redeemText} goBack={goBack} />;
}

interface AvailProps {
  itemNo: string;
  redeemText: string | undefined;
  goBack: () => true;
}

function Avail({ itemNo, redeemText, goBack }: AvailProps) {
  const reading = itemDetails({ itemNo, service: 'FACILITIES' });
  const { data, hasFailed } = reading.use();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  useEffect(() => {
    if (!redeemText) void reading.refresh();
  }, [reading, redeemText]);
  const text = redeemText || data?.howToRedeem;
  const openPartner = () => {
    VynStoreEvent.logAction({ action: 'AvailHomeService', pageName, itemNo });
    void openLink(settings.homeServiceUrl);
  };
  return (
    <TopPage
      navigation={useNavigation()}
      title="Schedule a Visit"
      onBackPress={goBack}
      foot={<VynButton text="Go to the Partner’s Page" onPress={openPartner} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <StoreCard>
          <RoundIcon name="home" size={64} color={palette.green} backgroundColor={palette.greenTint} />
          <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
            How to Avail
          </VynText>
          {text || !data ? (
            <Reading
              what="how your plan is used"
              hasFailed={!text && hasFailed}
              onRetry={reading.refresh}
              placeholder={<Skeleton />}
            >
              {text && (
                <LinkedText size="xs" textAlign="left">
                  {text}
                </LinkedText>
              )}
            </Reading>
          ) : (
            <VynText textAlign="left">The partner’s page tells how somebody comes to you.</VynText>
          )}
        </StoreCard>
      </ScrollView>
    </TopPage>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: DIMENSIONS.SPACING.l } });
