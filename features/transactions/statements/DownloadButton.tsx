/*
 * Downloads the PDF for one bill date through downloadStatementPdf. useTask runs the download and
 * supplies isBusy, which switches the button to its loading type. Pass productDetails only for a
 * statement of the old card, since it changes the request headers.
 */
import type { DayRecord } from '../../../core/helpers/dayRecords';
import { useTask } from '../../../core/navigation/useTask';
import type { ProductDetails } from '../../../shared/repayment/oldCard/MigrationCache';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { downloadStatementPdf } from './downloadStatement';

interface DownloadButtonProps {
  billDate: DayRecord;
  productDetails?: ProductDetails;
}

export function DownloadButton({ billDate, productDetails }: DownloadButtonProps) {
  const { isBusy, run } = useTask();
  return (
    <VynButton
      type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
      {...tinted}
      text="Download PDF"
      width="100%"
      onPress={() => run(() => downloadStatementPdf(billDate, productDetails))}
    />
  );
}
