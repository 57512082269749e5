/*
 * Wraps a form's fields in the shared confirmation layout, adding an icon, a "Continue" button and
 * a help web view. The calling form supplies the fields, the loading state and the confirm action,
 * which pass through unchanged to the layout. The only state kept here is whether the help view is
 * open.
 */
import { type ComponentProps, useState } from 'react';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { HelpWebView } from '../../../ui/web/HelpWebView';

interface DetailsPageProps
  extends Pick<
    ComponentProps<typeof ConfirmComp>,
    'title' | 'subTitle' | 'children' | 'isLoading' | 'isConfirmActive' | 'onConfirmPress'
  > {
  icon: ComponentProps<typeof RoundIcon>['name'];
  /** Name of the form in analytics. */
  page: 'PersonalInfo_1' | 'PersonalInfo_2' | 'PersonalInfo_3';
  /**
   * If false, the layout gets no back handler.
   */
  hasBack: boolean;
}

/** Layout of the three forms for missing personal details. */
export function DetailsPage({ icon, page, hasBack, children, ...form }: DetailsPageProps) {
  const navigation = useNavigation();
  const [showHelpModal, setShowHelpModal] = useState(false);

  // For "PersonalInfo_2" this sends the event "Page_PersonalInfo_2", a PostHog screen with the
  // same name, and "Onboarding_Status" with the bare page value. The third form sends no PostHog
  // screen from here.
  useFocusEffect(() => {
    const pageName = `Page_${page}`;
    analytics.event(pageName);
    if (page !== 'PersonalInfo_3') postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page });
  });

  return (
    <ConfirmComp
      {...form}
      navigation={navigation}
      headerSvgComp={<RoundIcon name={icon} size={56} />}
      justifyContent="flex-start"
      onBackPress={hasBack ? navigation.goBack : undefined}
      confirmText="Continue"
      inActiveMsg={null}
    >
      {children}
      <UnderlineButton
        text="Need help?"
        btnStyle={{ marginVertical: DIMENSIONS.SPACING.r }}
        onPress={() => setShowHelpModal(true)}
      />
      <HelpWebView
        isVisible={showHelpModal}
        close={() => setShowHelpModal(false)}
        address={API_URLS.onBoardingAssistantPersonalDetails}
        mobile={GLOBAL_DATA.mobileNumber}
      />
    </ConfirmComp>
  );
}
