import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BasicInputContainer } from '../kit/BasicInputContainer';
import { InvalidModal } from '../kit/InvalidModal';
import { useAddressReport } from './useAddressReport';

const pageName = 'Page_AddNewAddress';
const fields = [
  { type: 'pinCode', label: 'Pincode', keyboardType: 'number-pad', maxLength: undefined },
  { type: 'line1', label: 'Flat No./House/Building', showMaxLength: true },
  { type: 'line2', label: 'Society/Street/Locality', showMaxLength: true },
  { type: 'line3', label: 'Road/Area', showMaxLength: true },
] as const;

/** Asks for the applicant's current address, if the bank has no address or the applicant wants to correct one. */
export default function AddNewAddress() {
  const navigation = useNavigation();
  const report = useAddressReport(navigation, useParams('AddNewAddress')?.data);

  useEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
  }, []);

  return (
    <ConfirmComp
      navigation={navigation}
      title="Add New Address"
      subTitle="Share your current residential address"
      headerSvgComp={<RoundIcon name="location-on" size={56} />}
      justifyContent="flex-start"
      confirmText="Confirm Address"
      isLoading={report.isConfirming}
      onConfirmPress={report.confirm}
      onBackPress={navigation.goBack}
    >
      <InvalidModal
        isVisible={report.isInvalid}
        modalType={report.isRepeated ? 'address2' : 'address'}
        closeModal={report.dismissInvalid}
      />
      {fields.map((field) => (
        <BasicInputContainer
          key={field.type}
          {...field}
          {...fieldOf(report.form, field.type)}
          setValue={report.setValue}
        />
      ))}
      <VynText size="xxs" color={THEME.text_body_main} style={styles.note}>
        You can’t update this address once submitted.
      </VynText>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({ note: { marginBottom: DIMENSIONS.SPACING.l } });
