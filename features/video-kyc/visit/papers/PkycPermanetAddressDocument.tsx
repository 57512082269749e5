/*
 * Lets the applicant choose an identity document and, for a rented home, a rental document as
 * well. One hook loads the address and another the document lists; the page is shown as loading
 * until both have finished, and again during saving. The choices stay in local state until `goOn`
 * saves them together, and only an accepted save leads on to the location page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { useTask } from '../../../../core/navigation/useTask';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { analytics } from '../../../../platform/analytics';
import { Card } from '../../../../ui/boxes/Card';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PkycAddressCard } from '../PkycAddressCard';
import { Subheader } from '../Subheader';
import { VisitPage } from '../VisitPage';
import { addressType } from './addressType';
import { DocOptions } from './DocOptions';
import { saveDocsSelected } from './proofDocs';
import { useGetAddress } from './useGetAddress';
import { useProofDocs } from './useProofDocs';

/**
 * Uses `styles` although it is declared further down. This works because the component is only
 * called after the whole module has been evaluated.
 */
const AddressProofText = () => (
  <Card width="100%" customStyles={styles.proof}>
    <RoundIcon name="location-on" />
    <VynText fontStyle="bold">{'You need to show original address\n proof for the above address'}</VynText>
  </Card>
);

/**
 * Asks which documents the applicant will show at another visit, after the bank has rejected the documents of the first
 * visit.
 */
export default function PkycPermanetAddressDocument() {
  const navigation = useNavigation();
  // Missing parameters count as not rented, since undefined differs from `RENTAL`. The explicit
  // comparison matters because `PERMANENT` is 0 and thus falsy, just like a missing value.
  const isRented = useParams('PkycPermanetAddressDocument')?.addressType === addressType.RENTAL;
  const { address, loading } = useGetAddress(navigation);
  const docs = useProofDocs(API_URLS.pkycProofDocsList_v1);
  const [proofOfAddress, setProofOfAddress] = useState<string | null>(null);
  const [chosenRentalDocument, setChosenRentalDocument] = useState<string | null>(null);
  const { isBusy, run } = useTask();

  const goOn = () =>
    run(async () => {
      // Also narrows the type from `string | null` to the `string` that `saveDocsSelected`
      // requires.
      if (!proofOfAddress) return;
      analytics.event('Action_PkycDsNext');
      // Despite its name, this is the code of a single document. For a tenant who chose the code
      // "A", it is "A" and `rentalAgreement` is true; for an owner, it is null and the flag is
      // false.
      const rentalDocList = isRented ? chosenRentalDocument : null;
      const rentalAgreement = rentalDocList !== null;
      // The navigation is handed to `run` as a function instead of being called here. If the bank
      // doesn't accept the documents, nothing is returned and the choices remain on the page.
      if (await saveDocsSelected({ proofOfAddress, rentalAgreement, rentalDocList }))
        return () => navigation.navigate('PkycLocationConfirm', { pkycBack: true });
    });

  // Until the lists have arrived, `docs` is null and both option lists are empty, so `isLoading`
  // has to cover that time.
  return (
    <VisitPage
      title="Choose Document"
      hasCards
      step={1}
      isLoading={!docs || loading || isBusy}
      onBack={navigation.goBack}
      button={{
        text: 'Next',
        isReady: proofOfAddress !== null && (!isRented || chosenRentalDocument !== null),
        onPress: goOn,
      }}
    >
      {address && <PkycAddressCard {...address} />}
      {isRented && (
        <>
          <Subheader text="Select rental document (choose any one)" />
          <DocOptions
            label="Rental document"
            docs={docs?.rentalDocList ?? []}
            chosen={chosenRentalDocument}
            onChoose={setChosenRentalDocument}
          />
        </>
      )}
      <Subheader text="Select Identity document (choose any one)" />
      <DocOptions
        label="Identity document"
        docs={docs?.addressProofDocList ?? []}
        chosen={proofOfAddress}
        onChoose={setProofOfAddress}
      />
      <AddressProofText />
    </VisitPage>
  );
}

const styles = StyleSheet.create({
  proof: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.r },
});
