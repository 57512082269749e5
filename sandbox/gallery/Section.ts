import type { ComponentType } from 'react';

/** Component in one of its states, with a name. */
export type Specimen = readonly [name: string, Specimen: ComponentType];

export interface Section {
  title: string;
  specimens: readonly Specimen[];
}
