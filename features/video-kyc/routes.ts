import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
    PkycDocumentSelection: OpenParams;
    StartPkyc: OpenParams;
    PkycConfirmLocation: OpenParams;
    PkycAppointmentSummary: OpenParams;
    PkycChooseSlot: OpenParams;
    PkycLocationConfirm: OpenParams;
    TrackPKYC: OpenParams;
    TrackPKYCDetails: OpenParams;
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
  PkycDocumentSelection: notBuiltYet,
  StartPkyc: notBuiltYet,
  PkycConfirmLocation: noLink(notBuiltYet),
  PkycAppointmentSummary: notBuiltYet,
  PkycChooseSlot: notBuiltYet,
  PkycLocationConfirm: noLink(notBuiltYet),
  TrackPKYC: notBuiltYet,
  TrackPKYCDetails: notBuiltYet,
  KycFailed: notBuiltYet,
  kycSoftRejected: noLink(notBuiltYet),
} satisfies AreaRoutes;
