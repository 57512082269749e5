import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import {
  type ConversionEnd,
  convertToInstalments,
} from '../../../shared/emi/conversion/convertToInstalments';
import type { PreConversionData } from '../../../shared/emi/conversion/PreConversionData';
import { tellOpenConversion } from '../../../shared/emi/conversion/tellOpenConversion';
import type { ChosenTenure } from '../../../shared/emi/conversion/useConversion';

/** The bill becomes EMIs with a payment: what is converted, and over how long. */
export interface PaidPlan {
  preConversionData?: PreConversionData;
  emiCalculatedData?: ChosenTenure;
}

interface PaidPlanState {
  isConverting: boolean;
  /** What came of the last one. */
  conversion?: ConversionEnd;
  /** Right after the charge, whatever page is in front: this is what it was for. */
  convert: (plan: PaidPlan) => Promise<ConversionEnd>;
}

/** Turns the bill into the plan whose first payment has come in. */
export const usePaidPlan = createSessionStore<PaidPlanState>((set) => ({
  isConverting: false,

  async convert({ preConversionData, emiCalculatedData }) {
    if (!preConversionData || !emiCalculatedData) {
      set({ conversion: undefined });
      toast.show('Something went wrong! Please try again later!', 'long');
      return { is: 'open' };
    }
    set({ isConverting: true, conversion: undefined });
    const { transactionId: txnId, planId, src, txnAmount: amount } = preConversionData;
    const { tenure, tenureUnit } = emiCalculatedData;
    const conversion = await convertToInstalments({ txnId, planId, tenure, tenureUnit, src, amount });
    set({ isConverting: false, conversion });
    if (conversion.is === 'open') tellOpenConversion(conversion, true);
    return conversion;
  },
}));
