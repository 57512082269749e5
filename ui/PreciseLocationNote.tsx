import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOnForeground } from '../core/helpers/useOnForeground';
import { os } from '../platform/os';
import { permissions } from '../platform/permissions';
import { position } from '../platform/position';
import { DIMENSIONS } from './theme/THEME';
import { VynText, type VynTextProps } from './VynText';

async function findHint(): Promise<string | null> {
  // If Location Services are off for the whole iPhone, iOS reports that the app has no permission. The customer can't
  // change that on the app's page in the Settings app, so this hint names the right page.
  if (os.name === 'ios' && !(await position.isOn()))
    return 'Turn on Location Services in Settings › Privacy & Security';
  return (await permissions.check('LOCATION')) === 'limited'
    ? 'In your phone’s settings, turn on ‘Use precise location’ for Quorvel'
    : null;
}

/** Tells customers which phone setting they must change so that the app can read their exact location. */
export function PreciseLocationNote({ textAlign }: Pick<VynTextProps, 'textAlign'>) {
  const [hint, setHint] = useState<string | null>(null);
  const look = () => void findHint().then(setHint, () => {});
  useEffect(look, []);
  useOnForeground(look);
  return (
    hint && (
      <VynText fontStyle="semiBold" textAlign={textAlign} style={styles.hint}>
        {hint}
      </VynText>
    )
  );
}

const styles = StyleSheet.create({ hint: { maxWidth: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 } });
