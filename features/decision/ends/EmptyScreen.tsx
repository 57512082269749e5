import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration, type Subject } from '../../../shared/decision/DecisionIllustration';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import type { Mark } from '../../../ui/illustrations/parts';

interface Reason {
  picture: [Subject, Mark];
  title: string;
  text: string;
  /** Without one the app can still be used for UPI. */
  next?: { text: string; route: 'ApplicationStatus' | 'StatusScreen' };
}

const tryAgain = { text: 'Try again', route: 'StatusScreen' } as const;

const reasons = {
  CIBIL_NOT_FOUND: {
    picture: ['form', 'hidden'],
    title: 'No credit report found',
    text: 'The credit bureau doesn’t know you yet, and the bank can’t decide without its report. You can apply again when you have a credit history.',
  },
  DEVICE_DEDUPE: {
    picture: ['phone', 'lock'],
    title: 'This phone has applied before',
    text: 'Somebody has already applied for a Quorvel on this phone. Each phone can apply for one person only.',
  },
  EXISTING_CC_USER: {
    picture: ['card', 'check'],
    title: 'You already have a card of this bank',
    text: 'The bank gives everybody one credit card. It will not issue a second one with Quorvel.',
  },
  LOCKED_OFFER_FAILURE: {
    picture: ['bank', 'warning'],
    title: 'This offer isn’t available any more',
    text: 'The bank could not keep its offer for you. Nothing was agreed, and you can take another one.',
    next: { text: 'See other offers', route: 'ApplicationStatus' },
  },
  LINK_CREATION_FAILURE: {
    picture: ['phone', 'warning'],
    title: 'The call could not start',
    text: 'We could not connect you to the bank. Your application is safe; please try once more.',
    next: tryAgain,
  },
  AADHAAR_SUSPENDED: {
    picture: ['form', 'lock'],
    title: 'Your Aadhaar could not be verified',
    text: 'The Aadhaar service has not confirmed your details. Please try again in a while.',
    next: tryAgain,
  },
  AADHAAR_INVALID: {
    picture: ['form', 'warning'],
    title: 'That Aadhaar number isn’t valid',
    text: 'Please look at your Aadhaar card and enter the twelve digits once more.',
    next: tryAgain,
  },
  AADHAAR_OTP_LIMIT: {
    picture: ['phone', 'clock'],
    title: 'Too many codes for now',
    text: 'The Aadhaar service sends only a few codes in a row. Please wait some hours before you try again.',
    next: tryAgain,
  },
  AADHAAR_NOT_LINKED: {
    picture: ['phone', 'hidden'],
    title: 'No mobile number with your Aadhaar',
    text: 'Your Aadhaar isn’t linked to a mobile number, so no code can reach you. An Aadhaar centre near you links it. Then go on here.',
    next: tryAgain,
  },
} satisfies Record<string, Reason>;

const unknown: Reason = {
  picture: ['form', 'warning'],
  title: 'We can’t go on right now',
  text: 'Something is in the way of your application. Nothing that you have entered is lost.',
  next: tryAgain,
};

const reasonOf = (name: unknown): Reason =>
  typeof name === 'string' && Object.hasOwn(reasons, name) ? reasons[name as keyof typeof reasons] : unknown;

/** Why an applicant can't go on, and what helps. */
export default function EmptyScreen() {
  const navigation = useNavigation();
  const reason = useParams('EmptyScreen')?.reason;
  const { picture, title, text, next } = reasonOf(reason);
  useEffect(() => EventLogger.pageEvent({ pageName: 'EmptyScreen', reason }), [reason]);

  return (
    <ApplicationStoppedPage
      picture={<DecisionIllustration subject={picture[0]} mark={picture[1]} />}
      title={title}
      paragraphs={[text]}
    >
      {next ? (
        <VynButton
          text={next.text}
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={() => navigation.navigate(next.route)}
        />
      ) : (
        <ContinueUPI isButton />
      )}
    </ApplicationStoppedPage>
  );
}
