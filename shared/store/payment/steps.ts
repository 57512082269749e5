import type { Step, StepName } from './PaymentFlow';

/** Checkout pages. Their code is lazy-loaded, because most payments don't need them. */
export const steps: Readonly<Record<StepName, () => Promise<{ default: Step }>>> = {
  CHECKOUT: () => import('../checkout/Checkout'),
  PHYSICAL_CHECKOUT: () => import('../goods/PhysicalCheckout'),
};
