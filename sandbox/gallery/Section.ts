import type { ComponentType } from 'react';

/** One component in its states, under a name. */
export type Specimen = readonly [name: string, Specimen: ComponentType];

export interface Section {
  title: string;
  specimens: readonly Specimen[];
}
