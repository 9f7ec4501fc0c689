import { useEffect, useState } from 'react';
import { cloud, collectionDataWithId, type DataWithId } from '@/services/cloud';

/** What the market holds in one collection, to show the kit's pieces with. */
export const useSamples = <Data>(path: string): DataWithId<Data>[] => {
  const [samples, setSamples] = useState<DataWithId<Data>[]>([]);
  useEffect(() => {
    const reading = collectionDataWithId(cloud.firestore().collection<Data>(path)).subscribe(setSamples);
    return () => reading.unsubscribe();
  }, [path]);
  return samples;
};
