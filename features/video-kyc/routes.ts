/*
 * Declares the parameters of the video KYC and agent visit screens, and maps each screen name to a
 * function that loads its component. The declarations are merged into the app's shared Routes
 * interface, which types the parameters in calls such as useParams. The names in the interface and
 * in the map have to match.
 */
import type { Hours } from '../../core/helpers/dates';
import { type FeatureRoutes, onboardingStep } from '../../core/navigation/Routes';

/** `pkycBack` is true if the back button should open the previous step of booking an agent's visit. */
type VisitStep = { pkycBack?: boolean } | undefined;

/** Working hours of the bank's agents, from the backend. */
type AtHours = { timeSlot?: Hours } | undefined;

/**
 * `rejectionStatus` selects the wording of the page, and `statusDesc` replaces its explanation.
 * `timeSlot` is passed on when the applicant starts another call.
 */
type SoftRejection = { rejectionStatus: string; statusDesc?: string; timeSlot: Hours } | undefined;

/**
 * Merges with the interface of that module instead of replacing it, so the path must point to the
 * module that declares Routes.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    CifFailedScreen: undefined;
    StartVideoKyc: undefined;
    /**
     * The parameters are optional, but the screen redirects to StartVideoKyc without a `timeSlot`.
     * The same applies to CallDropped.
     */
    AppointmentMissed: AtHours;
    CallDropped: AtHours;
    CallInProgress: undefined;
    /**
     * Takes no link to the call. useCallWaiting requests it and keeps it in its own state.
     */
    CallWaiting: undefined;
    CallSchedule: undefined;
    AppointmentBooked: AtHours;
    /** `timeSlot` contains the formatted working hours. */
    OutsideWorkingHours:
      | { timeSlot: Record<'startTime' | 'endTime', string>; holidayCond: boolean }
      | undefined;
    PkycDocumentSelection: undefined;
    StartPkyc: undefined;
    PkycConfirmLocation: VisitStep;
    PkycAddLocation: undefined;
    /** `addressType` is 1 if the home is rented. */
    PkycPermanetAddressDocument: { addressType?: 0 | 1 } | undefined;
    PkycAppointmentSummary: VisitStep;
    PkycChooseSlot: VisitStep;
    PkycLocationConfirm: VisitStep;
    TrackPKYC: undefined;
    TrackPKYCDetails: undefined;
    KycFailed: undefined;
    /**
     * Starts with a small letter, unlike the other names. Callers must use this exact spelling.
     */
    kycSoftRejected: SoftRejection;
  }
}

/**
 * Each import is wrapped in a function, so a screen's module isn't loaded until that function is
 * called. `satisfies` checks the map but keeps its exact keys in the type.
 */
export const videoKycRoutes = {
  CifFailedScreen: onboardingStep(() => import('./ends/CifFailedScreen')),
  KycFailed: onboardingStep(() => import('./ends/KYCFailed')),
  StartVideoKyc: onboardingStep(() => import('./start/StartVideoKyc')),
  AppointmentMissed: onboardingStep(() => import('./start/AppointmentMissed')),
  CallDropped: onboardingStep(() => import('./start/CallDropped')),
  CallInProgress: onboardingStep(() => import('./start/CallInProgress')),
  CallWaiting: onboardingStep(() => import('./call/CallWaiting')),
  CallSchedule: onboardingStep(() => import('./booking/CallSchedule')),
  AppointmentBooked: onboardingStep(() => import('./booking/AppointmentBooked')),
  OutsideWorkingHours: onboardingStep(() => import('./start/OutsideWorkingHours')),
  PkycDocumentSelection: onboardingStep(() => import('./visit/papers/PkycDocumentSelection')),
  StartPkyc: onboardingStep(() => import('./visit/StartPkyc')),
  PkycConfirmLocation: onboardingStep(() => import('./visit/place/PkycConfirmLocation')),
  PkycAppointmentSummary: onboardingStep(() => import('./visit/PkycAppointmentSummary')),
  PkycChooseSlot: onboardingStep(() => import('./visit/time/PkycChooseSlot')),
  PkycLocationConfirm: onboardingStep(() => import('./visit/place/PkycLocationConfirm')),
  TrackPKYC: onboardingStep(() => import('./visit/tracker/TrackPKYC')),
  TrackPKYCDetails: onboardingStep(() => import('./visit/tracker/TrackPKYCDetails')),
  kycSoftRejected: onboardingStep(() => import('./ends/KycSoftRejected')),
  PkycAddLocation: onboardingStep(() => import('./visit/place/PkycAddLocation')),
  PkycPermanetAddressDocument: onboardingStep(() => import('./visit/papers/PkycPermanetAddressDocument')),
} satisfies FeatureRoutes;
