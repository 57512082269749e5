import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    PennyDropDetails: OpenParams;
    PennyDropIfsc: OpenParams;
    PennyDropAppLock: OpenParams;
    ReversePennyStatus: OpenParams;
    Perfios: OpenParams;
    PosidexAppLock: OpenParams;
    BankAccount: OpenParams;
    BankDetails: OpenParams;
    MultipleBanks: OpenParams;
  }
}

export const bankVerificationRoutes = {
  PennyDropDetails: notBuiltYet,
  PennyDropIfsc: notBuiltYet,
  PennyDropAppLock: notBuiltYet,
  ReversePennyStatus: notBuiltYet,
  Perfios: notBuiltYet,
  PosidexAppLock: notBuiltYet,
  BankAccount: noLink(notBuiltYet),
  BankDetails: noLink(notBuiltYet),
  MultipleBanks: notBuiltYet,
} satisfies AreaRoutes;
