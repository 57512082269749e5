/*
 * Shows a short text to the customer in a toast.
 */
import { toast } from '../../platform/toast';

export const showToast = (text: string): void => toast.show(text, 'short');
