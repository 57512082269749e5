import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { contactPicker } from '../../../platform/contactPicker';
import { os } from '../../../platform/os';
import { ContactsPermissionDialog } from '../../../shared/family/contacts/ContactsPermissionDialog';
import { useContactsPermission } from '../../../shared/family/contacts/useContactsPermission';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { InputField } from '../../../ui/forms/InputField';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { findLandlord, landlords } from '../landlords/landlords';
import { nextStepOf } from '../landlords/nextStep';
import { logRentPage, logRentStep } from '../logRent';
import { getPanState, type LandlordEntry, saveLandlord } from '../pan/landlordPan';
import { RentPage } from '../RentPage';
import { StepButton } from '../StepButton';
import { ownEntry, useLandlordEntry } from './useLandlordEntry';

const pageName = 'LandlordDetails';

/** Asks for the landlord's name, PAN and mobile number. The backend verifies the PAN, which takes some seconds. */
export default function LandlordDetails() {
  return <ForLandlord page={DetailsForm} />;
}

function DetailsForm({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { entry, enter, canConfirm, nameError, panError, mobileError } = useLandlordEntry();
  const contacts = useContactsPermission(pageName);
  /** True while the backend is verifying the PAN. */
  const [isChecking, setIsChecking] = useState(false);
  /**
   * Details that the backend has refused, because the PAN or mobile number belongs to the customer. The error
   * disappears when the customer changes a field.
   */
  const [refusal, setRefusal] = useState<{ state: string; entry: LandlordEntry } | null>(null);
  /**
   * Status of the landlord in the backend. If the customer returns to the empty form, this status shows which detail
   * the backend has refused.
   */
  const rentState = landlords.useData(({ data }) => data && findLandlord(data, id)?.rentState);
  const isEmpty = Object.values(entry).every((text) => text === '');
  const refused = refusal?.entry === entry ? refusal.state : isEmpty && rentState;
  useFocusEffect(() => {
    logRentPage(pageName);
    landlords.fetchIfNeeded();
  });

  const confirm = () => {
    logRentStep(pageName, 'ConfirmPress');
    run(async () => {
      try {
        await saveLandlord(id, entry);
        setIsChecking(true);
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });
  };

  const askForResult = () =>
    run(async () => {
      // If the status of the landlord's PAN check can't be loaded, opens the page where the customer can check it
      // again.
      const state = await getPanState(id).catch((error) => (isSessionExpired(error) ? '' : 'PAN_VERIFYING'));
      setIsChecking(false);
      if (state.endsWith('_BELONGS_TO_CUSTOMER')) return setRefusal({ state, entry });
      const step = nextStepOf(state);
      // Uses `push`, so that the customer can return to this form and correct the details.
      if (step && step !== pageName) return () => navigation.push(step, { id });
    });
  useFocusedTimeout(5000, askForResult, isChecking);

  const choose = async () => {
    if (os.name !== 'android') {
      const contact = await contactPicker.pick().catch(() => null);
      if (contact)
        enter({
          mobile: lastTenDigits(contact.number),
          ...(contact.displayName && { name: contact.displayName }),
        });
      return;
    }
    if (!(await contacts.ask())) return;
    // Clears `phoneNo`, so that the form is also filled in if the customer selects the same contact again.
    navigation.navigate('LandlordDetails', { phoneNo: undefined });
    navigation.navigate('FamilyContactScreen', { calledFrom: 'Rent' });
  };

  const isLocked = isBusy || isChecking;
  const panFault = refused === 'PAN_BELONGS_TO_CUSTOMER' ? ownEntry('PAN') : panError;
  const mobileFault = refused === 'MOBILE_BELONGS_TO_CUSTOMER' ? ownEntry('mobile number') : mobileError;
  return (
    <>
      <RentPage
        title="Landlord’s Details"
        backTo="RentDashboard"
        footer={
          <StepButton text="Confirm" isBusy={isLocked} isReady={canConfirm && !refused} onPress={confirm} />
        }
      >
        <InputField
          label="Landlord’s Name"
          autoCapitalize="words"
          value={entry.name}
          setValue={(name) => enter({ name })}
          maxLength={60}
          disabled={isLocked}
          isError={nameError !== null}
          errMsg={nameError}
        />
        <InputField
          label="Landlord’s PAN"
          autoCapitalize="characters"
          value={entry.pan}
          setValue={(pan) => enter({ pan: pan.toUpperCase() })}
          maxLength={10}
          disabled={isLocked}
          isError={panFault !== null}
          errMsg={panFault}
        />
        <MobileInputContainer
          label="Landlord’s Mobile Number"
          // This type prevents the phone from suggesting the customer's own number.
          type="landlordNumber"
          value={entry.mobile}
          setValue={(mobile) => enter({ mobile })}
          disabled={isLocked}
          isError={mobileFault !== null}
          errMsg={mobileFault}
        />
        <UnderlineButton text="Choose from contacts" disabled={isLocked} onPress={choose} />
      </RentPage>
      <ContactsPermissionDialog
        {...contacts.dialog}
        onGrant={() => {
          logRentStep(pageName, 'OpenNativePermissionPopup');
          return contacts.dialog.onGrant();
        }}
      />
    </>
  );
}
