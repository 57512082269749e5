/*
 * Shows texts with `window.alert`, which blocks the page until the dialog is closed.
 */
import type { SystemDialog } from './systemDialog';

export const systemDialog: SystemDialog = { tell: (text) => window.alert(text) };
