import { useIsFocused } from '@react-navigation/native';
import { lazy, Suspense } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouterState } from '../../../shared/launch/router/useRouterState';
import { useSessionUpkeep } from '../../../shared/launch/router/useSessionUpkeep';
import { BasicScreen } from '../../../ui/BasicScreen';
import { VynLoader } from '../../../ui/VynLoader';
import { openScreenForAccount } from './openScreenForAccount';

// Lazy-loads these dialogs, because few customers see them.
const BlockCodeModal = lazy(async () => ({
  default: (await import('./BlockCodeModal')).BlockCodeModal,
}));
const KycErrorModal = lazy(async () => ({ default: (await import('./KycErrorModal')).KycErrorModal }));

/**
 * Router that opens the right page for the customer's account, after the login and after each step of the card
 * application. It stays mounted below the other pages and extends the session.
 */
export default function StatusScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { showKycError, blockCodeData } = useRouterState();
  useSessionUpkeep();
  useFocusEffect(() => openScreenForAccount(navigation));

  return (
    <BasicScreen navigation={navigation} onBackPress={() => true}>
      {isFocused && <VynLoader />}
      {showKycError && (
        <Suspense>
          <KycErrorModal close={() => useRouterState.setState({ showKycError: false })} />
        </Suspense>
      )}
      {blockCodeData && (
        <Suspense>
          <BlockCodeModal
            data={blockCodeData}
            onHideModal={() => useRouterState.setState({ blockCodeData: null })}
          />
        </Suspense>
      )}
    </BasicScreen>
  );
}
