import type { Step, StepName } from './PaymentFlow';

/** The code of each loads when it is first shown: most of what is paid here has no step. */
export const steps: Readonly<Record<StepName, () => Promise<{ default: Step }>>> = {
  CHECKOUT: () => import('../checkout/Checkout'),
  PHYSICAL_CHECKOUT: () => import('../goods/PhysicalCheckout'),
};
