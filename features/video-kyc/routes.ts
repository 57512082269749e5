import type { Hours } from '../../core/helpers/dates';
import { type AreaRoutes, stepToCard } from '../../core/navigation/Routes';

/** `pkycBack`: the step before is behind it, and the back key leads there. */
type VisitStep = { pkycBack?: boolean } | undefined;

/** When the bank's agents take calls, as the company has told it. */
type AtHours = { timeSlot?: Hours } | undefined;

type SoftRejection = { rejectionStatus: string; statusDesc?: string; timeSlot: Hours } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    CifFailedScreen: undefined;
    StartVideoKyc: undefined;
    AppointmentMissed: AtHours;
    CallDropped: AtHours;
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
  CifFailedScreen: stepToCard(() => import('./ends/CifFailedScreen')),
  KycFailed: stepToCard(() => import('./ends/KYCFailed')),
  StartVideoKyc: stepToCard(() => import('./start/StartVideoKyc')),
  AppointmentMissed: stepToCard(() => import('./start/AppointmentMissed')),
  CallDropped: stepToCard(() => import('./start/CallDropped')),
  CallInProgress: stepToCard(() => import('./start/CallInProgress')),
  CallWaiting: stepToCard(() => import('./call/CallWaiting')),
  CallSchedule: stepToCard(() => import('./booking/CallSchedule')),
  AppointmentBooked: stepToCard(() => import('./booking/AppointmentBooked')),
  OutsideWorkingHours: stepToCard(() => import('./start/OutsideWorkingHours')),
  PkycDocumentSelection: stepToCard(() => import('./visit/papers/PkycDocumentSelection')),
  StartPkyc: stepToCard(() => import('./visit/StartPkyc')),
  PkycConfirmLocation: stepToCard(() => import('./visit/place/PkycConfirmLocation')),
  PkycAppointmentSummary: stepToCard(() => import('./visit/PkycAppointmentSummary')),
  PkycChooseSlot: stepToCard(() => import('./visit/time/PkycChooseSlot')),
  PkycLocationConfirm: stepToCard(() => import('./visit/place/PkycLocationConfirm')),
  TrackPKYC: stepToCard(() => import('./visit/tracker/TrackPKYC')),
  TrackPKYCDetails: stepToCard(() => import('./visit/tracker/TrackPKYCDetails')),
  kycSoftRejected: stepToCard(() => import('./ends/KycSoftRejected')),
  PkycAddLocation: stepToCard(() => import('./visit/place/PkycAddLocation')),
  PkycPermanetAddressDocument: stepToCard(() => import('./visit/papers/PkycPermanetAddressDocument')),
} satisfies AreaRoutes;
