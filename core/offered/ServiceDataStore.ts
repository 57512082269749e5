import { DataStore } from '../storage/DataStore';

/**
 * Cache for data about services, such as the available services. This class is a singleton: `new ServiceDataStore()`
 * always returns the same object.
 */
export class ServiceDataStore extends DataStore {
  private static instance?: ServiceDataStore;

  // biome-ignore lint/correctness/noUnreachableSuper: each run of it would register one more cache to be emptied
  constructor() {
    if (ServiceDataStore.instance) return ServiceDataStore.instance;
    super();
    ServiceDataStore.instance = this;
  }
}
