/*
 * Renders the observed list of recent payees as `Face` entries without a container, so the parent
 * decides how they are laid out.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { Face } from './Face';
import { isSample, UPI_LANDING_DATA } from './UPI_LANDING_DATA';

/** Shows recently paid payees. Pressing a payee opens the page to pay them again. */
export function RecentMerchants({ most }: { most?: number }) {
  const navigation = useNavigation();
  const merchants = useObserved(() => UPI_LANDING_DATA.recentMerchants);
  // Without `most`, `slice(0, undefined)` keeps the whole list. Sample entries have an empty UPI
  // ID, so their name serves as the key.
  return merchants
    .slice(0, most)
    .map(({ payeeVpa: pa, payeeName: pn }) => (
      <Face
        key={pa || pn}
        name={pn}
        onPress={
          isSample(pa)
            ? undefined
            : () => navigation.navigate('PayScreen', { pa, pn, am: undefined, mc: undefined })
        }
      />
    ));
}
