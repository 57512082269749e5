interface Copies<Element> {
  n?: number;
  elements: readonly Element[];
}

/** Returns `n` copies of all elements in random order. */
export function createArray<Element>({ n = 4, elements }: Copies<Element>): Element[] {
  const all = createTextarr({ n, arr: elements });
  for (let last = all.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [all[last], all[other]] = [all[other], all[last]];
  }
  return all;
}

/** Returns `n` copies of a list as one list, in the original order. */
const createTextarr = <Element>({
  n = 10,
  arr = [],
}: {
  n?: number;
  arr?: readonly Element[];
} = {}): Element[] => Array.from({ length: n }, () => arr).flat() as Element[];
