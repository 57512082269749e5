import type { Hours } from '../../core/helpers/dates';
import { type AreaRoutes, noLink } from '../../core/navigation/Routes';

/** `pkycBack`: the step before is behind it, and the back key leads there. */
type VisitStep = { pkycBack?: boolean } | undefined;

/** When the bank's agents take calls, as the company has told it. */
type AtHours = { timeSlot?: Hours } | undefined;

type SoftRejection =
  { rejectionStatus: string; cameFrom: string; statusDesc?: string; timeSlot: Hours } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    CifFailedScreen: undefined;
    StartVideoKyc: { cameFrom?: string } | undefined;
    AppointmentMissed: AtHours;
    CallDropped: (AtHours & { status?: 'book' | 'reschedule' }) | undefined;
    CallInProgress: undefined;
    CallWaiting: undefined;
    CallSchedule: undefined;
    AppointmentBooked: AtHours;
    /** The hours as they are shown. */
    OutsideWorkingHours:
      | { timeSlot: Record<'startTime' | 'endTime', string>; holidayCond: boolean }
      | undefined;
    PkycDocumentSelection: undefined;
    StartPkyc: undefined;
    PkycConfirmLocation: VisitStep;
    PkycAddLocation: undefined;
    /** 1: the home is rented. */
    PkycPermanetAddressDocument: { addressType?: 0 | 1 } | undefined;
    PkycAppointmentSummary: VisitStep;
    PkycChooseSlot: VisitStep;
    PkycLocationConfirm: VisitStep;
    TrackPKYC: undefined;
    TrackPKYCDetails: undefined;
    KycFailed: undefined;
    kycSoftRejected: SoftRejection;
  }
}

export const videoKycRoutes = {
  // Nobody gets away from the pages on which the application ends.
  CifFailedScreen: noLink(() => import('./ends/CifFailedScreen')),
  KycFailed: noLink(() => import('./ends/KYCFailed')),
  StartVideoKyc: () => import('./start/StartVideoKyc'),
  AppointmentMissed: () => import('./start/AppointmentMissed'),
  CallDropped: () => import('./start/CallDropped'),
  CallInProgress: () => import('./start/CallInProgress'),
  CallWaiting: noLink(() => import('./call/CallWaiting')),
  CallSchedule: () => import('./booking/CallSchedule'),
  AppointmentBooked: () => import('./booking/AppointmentBooked'),
  OutsideWorkingHours: () => import('./start/OutsideWorkingHours'),
  PkycDocumentSelection: () => import('./visit/papers/PkycDocumentSelection'),
  StartPkyc: () => import('./visit/StartPkyc'),
  PkycConfirmLocation: noLink(() => import('./visit/place/PkycConfirmLocation')),
  PkycAppointmentSummary: () => import('./visit/PkycAppointmentSummary'),
  PkycChooseSlot: () => import('./visit/time/PkycChooseSlot'),
  PkycLocationConfirm: noLink(() => import('./visit/place/PkycLocationConfirm')),
  TrackPKYC: () => import('./visit/tracker/TrackPKYC'),
  TrackPKYCDetails: () => import('./visit/tracker/TrackPKYCDetails'),
  kycSoftRejected: noLink(() => import('./ends/kycSoftRejected')),
  PkycAddLocation: noLink(() => import('./visit/place/PkycAddLocation')),
  PkycPermanetAddressDocument: () => import('./visit/papers/PkycPermanetAddressDocument'),
} satisfies AreaRoutes;
