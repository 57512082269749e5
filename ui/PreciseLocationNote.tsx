import { useEffect, useState } from 'react';
import { useOnForeground } from '../core/helpers/useOnForeground';
import { permissions } from '../platform/permissions';
import { VynText } from './VynText';

/** For what needs the exact place: what to change on a phone that tells only roughly where it is. */
export function PreciseLocationNote() {
  const [isRough, setIsRough] = useState(false);
  const look = () =>
    void permissions.check('LOCATION').then(
      (answer) => setIsRough(answer === 'limited'),
      () => {},
    );
  useEffect(look, []);
  useOnForeground(look);
  return isRough && <VynText fontStyle="semiBold">Switch on ‘Use precise location’</VynText>;
}
