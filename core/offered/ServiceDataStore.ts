import { DataStore } from '../storage/DataStore';

/** The store's own cache: every construction answers the same one. */
export class ServiceDataStore extends DataStore {
  private static instance?: ServiceDataStore;

  // biome-ignore lint/correctness/noUnreachableSuper: each run of it would register one more cache to be emptied
  constructor() {
    if (ServiceDataStore.instance) return ServiceDataStore.instance;
    super();
    ServiceDataStore.instance = this;
  }
}
