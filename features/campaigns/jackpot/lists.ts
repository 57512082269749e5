interface Copies<Element> {
  n?: number;
  elements: readonly Element[];
}

/** Returns a list that contains each element `n` times, in random order. */
export function createArray<Element>({ n = 4, elements }: Copies<Element>): Element[] {
  const all = createTextarr({ n, arr: elements });
  for (let last = all.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [all[last], all[other]] = [all[other], all[last]];
  }
  return all;
}

/** Returns a list that contains `arr` repeated `n` times. */
const createTextarr = <Element>({
  n = 10,
  arr = [],
}: {
  n?: number;
  arr?: readonly Element[];
} = {}): Element[] => Array.from({ length: n }, () => arr).flat() as Element[];
