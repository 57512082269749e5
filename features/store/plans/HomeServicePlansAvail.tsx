/*
 * Shows the steps for using a home-service plan, above a footer button that opens the partner's
 * website. The exported screen reads the route params and redirects to the order history if there
 * is no item number. Otherwise it passes them to an inner component, which prefers the steps given
 * as a param and asks for the product's details only when none were given.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { settings } from '../../../core/settings';
import { itemDetails } from '../../../shared/store/products/itemDetails';
import { StoreCard } from '../../../shared/store/StoreCard';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { LinkedText } from '../../../ui/LinkedText';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const pageName = 'HomeServicePlansAvail';

/** Explains how to use a home-service plan that the customer has bought, and opens the partner's website. */
export default function HomeServicePlansAvail() {
  const { itemNo, returnScreen, redeemText } = useParams('HomeService') ?? {};
  const goBack = useReturnToScreen(returnScreen);
  // This return comes after both hooks, because React needs the same hooks in the same order on
  // every render. The hooks of `Avail` live in their own component, so they run only with a real
  // item number.
  if (!itemNo) return <Redirect to="FacilitiesOrderHistory" />;
  return <Avail itemNo={itemNo} redeemText={redeemText} goBack={goBack} />;
}

interface AvailProps {
  itemNo: string;
  redeemText: string | undefined;
  goBack: () => true;
}

function Avail({ itemNo, redeemText, goBack }: AvailProps) {
  const query = itemDetails({ itemNo, service: 'FACILITIES' });
  const { data, hasFailed } = query.useData();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // Saves a request when the previous screen has already passed the steps. An empty `redeemText`
  // counts as missing, so the details are fetched then too.
  useEffect(() => {
    if (!redeemText) void query.fetchIfNeeded();
  }, [query, redeemText]);
  // `||` instead of `??` lets an empty `redeemText` fall through to the product's own steps. With
  // a text, the card shows it and ignores a failed request. Without text and data, it shows the
  // placeholder, or the failure with a retry. With data but no steps, it falls back to a general
  // sentence about booking.
  const text = redeemText || data?.howToRedeem;
  // Logs the press before the link is opened, so the event doesn't depend on whether the website
  // opens.
  const openPartner = () => {
    VynStoreEvent.logAction({ action: 'AvailHomeService', pageName, itemNo });
    void openLink(settings.homeServiceUrl);
  };
  return (
    <ScreenWithHeader
      navigation={useNavigation()}
      title="Book a Home Service"
      onBackPress={goBack}
      footer={<VynButton text="Open Partner’s Website" onPress={openPartner} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <StoreCard>
          <RoundIcon name="home" size={64} color={palette.green} backgroundColor={palette.greenTint} />
          <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
            How to Avail
          </VynText>
          {text || !data ? (
            <QueryContent
              what="the steps to use your plan"
              hasFailed={!text && hasFailed}
              onRetry={query.fetchIfNeeded}
              placeholder={<Skeleton />}
            >
              {text && (
                <LinkedText size="xs" textAlign="left">
                  {text}
                </LinkedText>
              )}
            </QueryContent>
          ) : (
            <VynText textAlign="left">Book a repair or service at home on our partner’s website.</VynText>
          )}
        </StoreCard>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: DIMENSIONS.SPACING.l } });
