import { useState } from 'react';
import type { DayRecord } from '../../../core/records/BILL_SUMMARY_DATA';
import type { ProductDetails } from '../../../shared/repayment/oldCard/MigrationCache';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { downloadStatementPdf } from './downloadStatement';

interface DownloadButtonProps {
  billDate: DayRecord;
  productDetails?: ProductDetails;
}

export function DownloadButton({ billDate, productDetails }: DownloadButtonProps) {
  const [isLoading, setIsLoading] = useState(false);
  const download = async () => {
    setIsLoading(true);
    await downloadStatementPdf(billDate, productDetails);
    setIsLoading(false);
  };
  return (
    <VynButton
      type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
      {...tinted}
      text="Download PDF"
      width="100%"
      onPress={download}
    />
  );
}
