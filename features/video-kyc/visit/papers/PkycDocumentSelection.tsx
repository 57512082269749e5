import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { Subheader } from '../Subheader';
import { VisitPage } from '../VisitPage';
import { DocOptions } from './DocOptions';
import { InfoBox } from './InfoBox';
import { InfoModal } from './InfoModal';
import { saveDocsSelected } from './proofDocs';
import { useProofDocs } from './useProofDocs';

/** Asks which document the applicant will show to the agent as proof of address. */
export default function PkycDocumentSelection() {
  const navigation = useNavigation();
  const docs = useProofDocs(API_URLS.pkycProofDocsList);
  const [pkycDoc, setPkycDoc] = useState<string | null>(null);
  /** True if the applicant lives at the address on the document. Null until the applicant has answered. */
  const [livesThere, setLivesThere] = useState<boolean | null>(null);
  const { isBusy, run } = useTask();
  const page = useRef<ScrollView>(null);

  const choose = (code: string) => {
    setPkycDoc(code);
    setLivesThere(null);
  };
  // Scrolls to the note below the list after the sheet has closed. The delay is for browsers, which first return the
  // focus to the selected option and scroll back to it.
  const showNote = () => setTimeout(() => page.current?.scrollToEnd(), 100);
  const goOn = () =>
    run(async () => {
      if (!pkycDoc || livesThere === null) return;
      if (await saveDocsSelected({ proofOfAddress: pkycDoc, rentalAgreement: !livesThere }))
        return () => navigation.navigate('PkycConfirmLocation', { pkycBack: true });
    });

  return (
    <VisitPage
      title="Choose Document"
      step={1}
      isLoading={!docs || isBusy}
      onBack={navigation.goBack}
      button={{ text: 'Continue', isReady: livesThere !== null, onPress: goOn }}
      scroll={page}
      sheet={
        <InfoModal
          isVisible={pkycDoc !== null && livesThere === null}
          onPressHandler={setLivesThere}
          onHidden={showNote}
        />
      }
    >
      <Subheader text="Which document shows your address?" />
      <DocOptions
        label="Proof of address"
        docs={docs?.addressProofDocList ?? []}
        chosen={pkycDoc}
        onChoose={choose}
      />
      {livesThere !== null && <InfoBox livesThere={livesThere} />}
    </VisitPage>
  );
}
