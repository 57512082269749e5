/*
 * Turns a reason code from the route parameters into a page with a picture, an explanation and one
 * way to continue. `reasonOf` looks the code up in `reasons` and falls back to a general message,
 * so the page has something to show for whatever it receives. Whether the found entry has a `next`
 * decides between a button that leads back into the application and the one for UPI.
 */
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
  /**
   * The order is fixed: the subject comes first and the mark on it second, because the page reads
   * them by index.
   */
  picture: [Subject, Mark];
  title: string;
  text: string;
  /** Button to continue. If `next` is undefined, the page has a button for UPI instead, which needs no card. */
  next?: { text: string; route: 'ApplicationStatus' | 'StatusScreen' };
}

/**
 * `as const` keeps the route as the literal 'StatusScreen'. As a plain string it wouldn't fit the
 * type of `next`.
 */
const tryAgain = { text: 'Try again', route: 'StatusScreen' } as const;

/**
 * The keys are the codes that callers pass as `reason`, so renaming one sends its callers to the
 * general message. `satisfies` checks each entry but keeps the exact keys, which `reasonOf` needs
 * for its cast. The first three entries have no `next`, because trying again wouldn't help these
 * applicants, so they get the UPI button.
 */
const reasons = {
  CIBIL_NOT_FOUND: {
    picture: ['form', 'hidden'],
    title: 'No credit report found',
    text: 'The bank couldn’t find a credit report (such as CIBIL) for you. You can apply again when you have one.',
  },
  DEVICE_DEDUPE: {
    picture: ['phone', 'lock'],
    title: 'You can’t apply on this phone',
    text: 'Someone has already applied for a Quorvel card on this phone. Only one person can apply on each phone.',
  },
  EXISTING_CC_USER: {
    picture: ['card', 'check'],
    title: 'You already have a card from this bank',
    text: 'The bank gives each customer only one credit card. So it can’t give you a Quorvel card too.',
  },
  LOCKED_OFFER_FAILURE: {
    picture: ['bank', 'warning'],
    title: 'This offer is no longer available',
    text: 'The bank has cancelled this offer. You can choose another offer.',
    next: { text: 'See other offers', route: 'ApplicationStatus' },
  },
  LINK_CREATION_FAILURE: {
    picture: ['phone', 'warning'],
    title: 'Your video call could not start',
    text: 'We could not connect you to the bank. Your application is saved. Please try again.',
    next: tryAgain,
  },
  AADHAAR_SUSPENDED: {
    picture: ['form', 'lock'],
    title: 'Your Aadhaar could not be verified',
    text: 'The Aadhaar service could not verify your details. Please try again later.',
    next: tryAgain,
  },
  AADHAAR_INVALID: {
    picture: ['form', 'warning'],
    title: 'This Aadhaar number isn’t valid',
    text: 'Please check your Aadhaar card and enter the 12 digits again.',
    next: tryAgain,
  },
  AADHAAR_OTP_LIMIT: {
    picture: ['phone', 'clock'],
    title: 'Too many OTP requests',
    text: 'You have asked for too many OTPs. Please try again after a few hours.',
    next: tryAgain,
  },
  AADHAAR_NOT_LINKED: {
    picture: ['phone', 'hidden'],
    title: 'No mobile number linked to your Aadhaar',
    text: 'We can’t send an OTP without a linked mobile number. Please link your number at an Aadhaar centre. Then come back to this app.',
    next: tryAgain,
  },
} satisfies Record<string, Reason>;

/**
 * Has a `next`, so an applicant with an unlisted reason can still return to the application.
 */
const unknown: Reason = {
  picture: ['form', 'warning'],
  title: 'We can’t process your application now',
  text: 'We couldn’t process your application. Your details are saved. Please try again.',
  next: tryAgain,
};

/**
 * 'AADHAAR_INVALID' gives its own entry, while undefined, a number or an unlisted code gives the
 * general one. A plain lookup would also find inherited members: 'toString' would return a
 * function without a `picture`, and the page would crash when it reads `picture[0]`.
 */
const reasonOf = (name: unknown): Reason =>
  typeof name === 'string' && Object.hasOwn(reasons, name) ? reasons[name as keyof typeof reasons] : unknown;

/** Page that explains why the application can't continue, and what the applicant can do. */
export default function EmptyScreen() {
  const navigation = useNavigation();
  const reason = useParams('EmptyScreen')?.reason;
  const { picture, title, text, next } = reasonOf(reason);
  // Logs the code as received, not the entry found for it, so the event still shows which unlisted
  // code led to the general message. The arrow function passes on the result of `pageEvent`, and
  // React would treat a returned function as cleanup, so `pageEvent` must return nothing.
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
