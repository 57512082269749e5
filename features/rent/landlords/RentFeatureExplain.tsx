/*
 * Introduces rent payments with a picture and three fixed steps, and leads to the form for the
 * first landlord. The page loads no data and only logs that it was opened.
 */
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { RentPicture } from '../../../shared/card/banners/bannerPictures';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Message } from '../../../ui/Message';
import { logRentPage } from '../logRent';
import { RentPage } from '../RentPage';

/**
 * The titles are also the React keys of the rows, so they must differ from each other. `as const`
 * keeps the icon names as literal types instead of widening them to `string`.
 */
const steps = [
  {
    icon: 'home',
    title: 'Add your landlord',
    text: 'Enter the rent, and your landlord’s name, address, mobile number and PAN.',
  },
  {
    icon: 'account-balance',
    title: 'Choose where to send the rent',
    text: 'Enter your landlord’s UPI ID or bank account.',
  },
  {
    icon: 'credit-card',
    title: 'Pay with your Quorvel card',
    text: 'We’ll show you the fee before you pay.',
  },
] as const;

/**
 * Explains rent payments to customers who haven't added a landlord yet. The back button skips the rent dashboard,
 * because the dashboard would open this page again.
 */
export default function RentFeatureExplain() {
  const navigation = useNavigation();
  // The empty dependency list logs the page once per mount, not on every render.
  useEffect(() => logRentPage('RentFeatureExplain'), []);
  return (
    <RentPage
      title="Rent Payments"
      backTo="PrimaryControls"
      footer={<VynButton text="Add Landlord" onPress={() => navigation.navigate('RentAddLandlord')} />}
    >
      <Message picture={<RentPicture />} title="Pay your rent with your card" />
      {steps.map((step) => (
        <ActionRow key={step.title} {...step} />
      ))}
    </RentPage>
  );
}
