import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { IconName } from '../../../ui/icons/Icon';
import type { DashboardAction, UiState } from '../bridge/upiEnums';
import type { PendingRequest } from '../bridge/upiRunners';
import type { UpiTile } from '../bridge/upiTiles';

/** One button of the UPI card. */
export interface UpiAction {
  id: DashboardAction;
  text: string;
  icon: IconName;
  enabled: boolean;
  colors?: { backgroundColor: string; borderColor: string; iconColor: string };
  /** Something waits behind it. */
  showDot?: boolean;
}

export type PendingListType = 'TRANSACTION' | 'MANDATE';

/** What the UPI part of the home shows. */
export interface UpiManagementData {
  /** The look of the page behind the SDK's own ones. */
  uiState: 'DEFAULT' | 'SCAN_AND_PAY';
  /** The action that runs; another press does nothing until it has ended. */
  runningAction: DashboardAction | null;
  /** The next step that the customer is invited to; null where nobody can say, undefined before it is asked. */
  upiButtonAction?: UpiTile | null;
  dashboardActions: Readonly<Partial<Record<DashboardAction, UpiAction>>>;
  upiDashboardUiState: UiState;
  /** The active one; the customer's own mobile number shows only its end. */
  upiNumber?: string;
  isMobileUpiNumber: boolean;
  /** There is none yet, so the customer may make one. */
  showUpiNumber: boolean;
  upiId?: string;
  upiIdList: readonly string[];
  showScanAndPayButton: boolean;
  reactivationUiState: UiState;
  pendingListType: PendingListType;
  pendingTransactionList: readonly PendingRequest[];
  pendingTransactionUiState: UiState;
}

export interface UpiManagement extends UpiManagementData {
  changeState(changes: Partial<UpiManagementData>): void;
  /** Reads under which names the customer is paid, and what others ask for. Never fails. */
  getUpiNumber(): Promise<void>;
  /** Reads anew how UPI stands on this phone, after something may have changed it. */
  fetchLatestUpiState(): Promise<void>;
  /** Reads what UPI still needs. */
  showNextStep(): Promise<void>;
  /** Runs what a button stands for; anything else does nothing. */
  onActionButtonPress(id: string): Promise<void>;
  /**
   * Opens one of the SDK's pages over the page that stands behind it, and leads back when it ends. A page
   * that is left first aborts it.
   */
  startProcess(
    navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>,
    process: { processType: string; signal?: AbortSignal },
  ): Promise<void>;
  /** The customer's UPI is on another phone: it ends there. True when this one can be bound. */
  startReactivation(): Promise<boolean>;
  /** Loads the list that `pendingListType` names, or takes an answered request out of it. */
  getPendingTransactionList(type?: 'Add' | 'Update', answered?: { updateId?: unknown }): Promise<void>;
  /** They show on the home that somebody asks for money or for a mandate. Nobody waits for them. */
  handlePaymentRequest(): Promise<void>;
  handleAutopayRequest(): Promise<void>;
  resetState(): void;
  /** The customer has left UPI for good. */
  resetAll(): Promise<void>;
}
