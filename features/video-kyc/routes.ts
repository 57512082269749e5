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

/** Steps to the card, with nothing behind them: a card holder whom a link led there would not get away. */
export const videoKycRoutes = {
  CifFailedScreen: noLink(() => import('./ends/CifFailedScreen')),
  KycFailed: noLink(() => import('./ends/KYCFailed')),
  StartVideoKyc: noLink(() => import('./start/StartVideoKyc')),
  AppointmentMissed: noLink(() => import('./start/AppointmentMissed')),
  CallDropped: noLink(() => import('./start/CallDropped')),
  CallInProgress: noLink(() => import('./start/CallInProgress')),
  CallWaiting: noLink(() => import('./call/CallWaiting')),
  CallSchedule: noLink(() => import('./booking/CallSchedule')),
  AppointmentBooked: noLink(() => import('./booking/AppointmentBooked')),
  OutsideWorkingHours: noLink(() => import('./start/OutsideWorkingHours')),
  PkycDocumentSelection: noLink(() => import('./visit/papers/PkycDocumentSelection')),
  StartPkyc: noLink(() => import('./visit/StartPkyc')),
  PkycConfirmLocation: noLink(() => import('./visit/place/PkycConfirmLocation')),
  PkycAppointmentSummary: noLink(() => import('./visit/PkycAppointmentSummary')),
  PkycChooseSlot: noLink(() => import('./visit/time/PkycChooseSlot')),
  PkycLocationConfirm: noLink(() => import('./visit/place/PkycLocationConfirm')),
  TrackPKYC: noLink(() => import('./visit/tracker/TrackPKYC')),
  TrackPKYCDetails: noLink(() => import('./visit/tracker/TrackPKYCDetails')),
  kycSoftRejected: noLink(() => import('./ends/KycSoftRejected')),
  PkycAddLocation: noLink(() => import('./visit/place/PkycAddLocation')),
  PkycPermanetAddressDocument: noLink(() => import('./visit/papers/PkycPermanetAddressDocument')),
} satisfies AreaRoutes;
