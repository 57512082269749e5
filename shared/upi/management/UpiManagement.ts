import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import type { IconName } from '../../../ui/icons/Icon';
import type { DashboardAction, UiState } from '../bridge/upiEnums';
import type { PendingRequest } from '../bridge/upiRunners';
import type { UpiTile } from '../bridge/upiTiles';

/** Button in the UPI section of the home page. */
export interface UpiAction {
  id: DashboardAction;
  text: string;
  icon: IconName;
  enabled: boolean;
  colors?: { backgroundColor: string; borderColor: string; iconColor: string };
  /** True if collect requests or mandates are pending. */
  showDot?: boolean;
}

export type PendingListType = 'TRANSACTION' | 'MANDATE';

/** State of the UPI section on the home page, and of the page with the pending collect requests and mandates. */
export interface UpiManagementData {
  /** Look of the loading page behind the SDK's own pages: dark for the QR code scanner ("SCAN_AND_PAY"). */
  uiState: 'DEFAULT' | 'SCAN_AND_PAY';
  /** Action that is running. Other actions can't start until it ends. Null if no action runs. */
  runningAction: DashboardAction | null;
  /** Next setup step to suggest. Undefined before the first load, null if the step couldn't be loaded. */
  upiButtonAction?: UpiTile | null;
  dashboardActions: Readonly<Partial<Record<DashboardAction, UpiAction>>>;
  upiDashboardUiState: UiState;
  /** Active UPI number. If it is the customer's mobile number, it is masked. */
  upiNumber?: string;
  isMobileUpiNumber: boolean;
  /** True if the customer has no UPI number and can create one. */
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
  /** Loads the customer's UPI ID and UPI number, and checks for collect requests and mandates. Never rejects. */
  getUpiNumber(): Promise<void>;
  /** Refetches the UPI state of this phone after a change. */
  fetchLatestUpiState(): Promise<void>;
  showNextStep(): Promise<void>;
  /** Runs the action in `dashboardActions` with this id. Does nothing if the id is unknown. */
  onActionButtonPress(id: string): Promise<void>;
  /**
   * Opens one of the SDK's pages and navigates back when the page closes. `signal` cancels the request if the customer
   * leaves before the SDK's page opens.
   */
  startProcess(
    navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>,
    process: { processType: string; signal?: AbortSignal },
  ): Promise<void>;
  /** Deactivates UPI on the customer's other phone. Returns true if UPI can then be set up on this phone. */
  startReactivation(): Promise<boolean>;
  /**
   * Loads the pending collect requests or mandates, depending on `pendingListType`. With the type "Update", only
   * removes the request `updateId` from the list, after the customer has approved or declined it.
   */
  getPendingTransactionList(type?: 'Add' | 'Update', answered?: { updateId?: unknown }): Promise<void>;
  /**
   * `handlePaymentRequest` checks for pending collect requests, `handleAutopayRequest` for pending mandates. If there
   * are any, a button for them appears on the home page. The returned promises never reject.
   */
  handlePaymentRequest(): Promise<void>;
  handleAutopayRequest(): Promise<void>;
  resetState(): void;
  /** Resets the UPI section and reloads the home page's buttons after the customer has deregistered from UPI. */
  resetAll(): Promise<void>;
}
