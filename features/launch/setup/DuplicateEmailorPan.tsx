/*
 * Tells the customer that the details they entered can't be used, and takes them back to try
 * again. The text depends on `GLOBAL_DATA.family`, which is read on each render.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { PanIllustration } from './PanIllustration';

/**
 * Each entry is a list of paragraphs. `FamilyExists` is shown only if `family` is exactly true; an
 * unset value gives `panExists`.
 */
const texts = {
  panExists: [
    "It seems that you have entered the Quorvel holder's PAN number.",
    'Please try again using your own PAN number.',
  ],
  FamilyExists: [
    'It seems that there is an inconsistency in the details provided to Quorvel. Please log in using your registered mobile number.',
  ],
};

/** Page that says that the PAN belongs to another mobile number. */
export default function DuplicateEmailorPan() {
  const navigation = useNavigation();

  // The empty dependency list logs the page view once per mount, not on each render.
  useEffect(() => EventLogger.pageEvent({ pageName: 'DuplicatePan' }), []);

  const retry = () => {
    EventLogger.actionEvent({ pageName: 'DuplicatePan', action: 'Retry' });
    navigation.pop();
  };

  return (
    <MessagePage
      picture={<PanIllustration isRefused width={SCREEN_WIDTH * 0.7} />}
      title="Hey there,"
      paragraphs={texts[GLOBAL_DATA.family === true ? 'FamilyExists' : 'panExists']}
      onBackPress={() => true}
      footer={<VynButton text="Retry" onPress={retry} />}
    />
  );
}
