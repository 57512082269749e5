export interface Place {
  latitude: number;
  longitude: number;
}

interface PositionOptions {
  /** By satellite, which takes longer. */
  highAccuracy: boolean;
  timeoutMs: number;
  /** How old a position may be that the phone knows already. */
  maxAgeMs: number;
}

export interface Position {
  /** Rejects where the phone can't tell in time, or isn't allowed to. */
  current(options: PositionOptions): Promise<Place>;
}

const load = () => import('expo-location');

async function find({ highAccuracy, maxAgeMs }: PositionOptions): Promise<Place> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await load();
  const known = await getLastKnownPositionAsync({ maxAge: maxAgeMs }).catch(() => null);
  const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
  const { latitude, longitude } = (known ?? (await getCurrentPositionAsync({ accuracy }))).coords;
  return { latitude, longitude };
}

/** Where the phone is. The permission for it is asked for first. */
export const position: Position = {
  current(options) {
    return new Promise((resolve, reject) => {
      const wait = setTimeout(() => reject(new Error('No position in time')), options.timeoutMs);
      find(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(wait));
    });
  },
};
