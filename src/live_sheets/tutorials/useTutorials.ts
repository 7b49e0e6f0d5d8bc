import { useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import type { ListStoreApi, ListStoreRequest } from '../../ui/lists/listStore';
import { useListStore } from '../../ui/lists/Provider';
import { CreatorTutorialService } from './service';
import type { TutorialResource, WatchStatus } from './types';

/** Loads the nearest list store with tutorials, and keeps the server told how far each is watched. */
export function useTutorials() {
  const store = useListStore();
  const [tutorials] = useState(() => tutorialsIn(store));
  return tutorials;
}

function tutorialsIn(store: ListStoreApi) {
  const shown = () => store.getState().getData() as TutorialResource[];

  async function fetchCreatorTutorials({ offset }: ListStoreRequest) {
    const page = await CreatorTutorialService.fetchCreatorTutorial({ offset: Number(offset ?? 0) });
    // A new tutorial on the server moves the last one of each page into the next.
    const known = new Set(offset ? shown().map(({ id }) => id) : []);
    const data = page.resources?.filter(({ id }) => !known.has(id) && known.add(id));
    return { data, offset: page.offset };
  }

  return {
    fetchCreatorTutorials,
    refreshCreatorTutorials: () => store.getState().fetchData({ service: fetchCreatorTutorials }),

    /** Only ever forward. The tile shows it at once, whether the server hears of it or not. */
    async markResourceStatus(id: string, status: WatchStatus) {
      const before = shown().find((tutorial) => tutorial.id === id)?.status;
      if (before === 'COMPLETED' || before === status) return;
      store.getState().setData(shown().map((one) => (one.id === id ? { ...one, status } : one)));
      try {
        await CreatorTutorialService.markResourceStatus(id, { status });
      } catch (error) {
        ErrorHandler.reportStringError('Error in mark Resource status', error);
      }
    },
  };
}
