import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

/** `pkycBack`: the step before is behind it, and the back key leads there. */
type VisitStep = { pkycBack?: boolean } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    CifFailedScreen: OpenParams;
    StartVideoKyc: OpenParams;
    AppointmentMissed: OpenParams;
    CallDropped: OpenParams;
    CallInProgress: OpenParams;
    CallWaiting: OpenParams;
    CallSchedule: OpenParams;
    AppointmentBooked: OpenParams;
    OutsideWorkingHours: OpenParams;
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
    KycFailed: OpenParams;
    kycSoftRejected: OpenParams;
  }
}

export const videoKycRoutes = {
  CifFailedScreen: notBuiltYet,
  StartVideoKyc: notBuiltYet,
  AppointmentMissed: notBuiltYet,
  CallDropped: notBuiltYet,
  CallInProgress: notBuiltYet,
  CallWaiting: noLink(notBuiltYet),
  CallSchedule: notBuiltYet,
  AppointmentBooked: notBuiltYet,
  OutsideWorkingHours: notBuiltYet,
  PkycDocumentSelection: () => import('./visit/papers/PkycDocumentSelection'),
  StartPkyc: () => import('./visit/StartPkyc'),
  PkycConfirmLocation: noLink(() => import('./visit/place/PkycConfirmLocation')),
  PkycAppointmentSummary: () => import('./visit/PkycAppointmentSummary'),
  PkycChooseSlot: () => import('./visit/time/PkycChooseSlot'),
  PkycLocationConfirm: noLink(() => import('./visit/place/PkycLocationConfirm')),
  TrackPKYC: () => import('./visit/tracker/TrackPKYC'),
  TrackPKYCDetails: () => import('./visit/tracker/TrackPKYCDetails'),
  KycFailed: notBuiltYet,
  kycSoftRejected: noLink(notBuiltYet),
  PkycAddLocation: noLink(() => import('./visit/place/PkycAddLocation')),
  PkycPermanetAddressDocument: () => import('./visit/papers/PkycPermanetAddressDocument'),
} satisfies AreaRoutes;
