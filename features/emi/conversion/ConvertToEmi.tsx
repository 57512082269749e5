/*
 * Frames the conversion of one purchase or bill, which arrives as a route parameter, and leaves
 * the work to Conversion. Without that data it shows a loader while the effect tells the customer
 * and goes back. The header's arrow and the screen's back handler share one function, so both lead
 * to the same place.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { Conversion } from '../../../shared/emi/conversion/Conversion';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

export default function ConvertToEmi() {
  const navigation = useNavigation();
  // Opening the page with no parameters at all is treated like missing data, which the effect
  // below handles.
  const { preConversionData, downpaymentType } = useParams('ConvertToEmi') ?? {};
  useEffect(() => {
    if (preConversionData) return;
    toast.show('Please try after some time', 'long');
    navigation.goBack();
  }, [preConversionData, navigation]);

  const onBackPress = () => {
    // Returns to this dashboard by name, whatever screen comes before this one in the history.
    if (preConversionData?.backScreenName === 'DashBoardEmi') navigation.navigate('DashBoardEmi');
    else navigation.goBack();
    // For a back handler in React Native, true means that the press has been dealt with, so the
    // default action doesn't follow.
    return true;
  };

  return (
    <Screen navigation={navigation} onBackPress={onBackPress} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader
        text="Convert to EMI"
        onBackPress={onBackPress}
        backgroundColor={THEME.bg_primary_background}
      />
      {preConversionData ? (
        <Conversion
          // The key resets the state of the page if the page is opened again for another transaction.
          key={`${preConversionData.transactionId} ${preConversionData.txnAmount}`}
          data={preConversionData}
          downPaymentType={downpaymentType ?? preConversionData.downPaymentType}
        />
      ) : (
        <VynLoader />
      )}
    </Screen>
  );
}
