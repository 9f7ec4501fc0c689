import { useEffect, useState } from 'react';
import { cloud, collectionDataWithId, type DataWithId } from '@/services/cloud';

/** Returns all documents of a collection, as sample data for the UI kit. */
export const useSamples = <Data>(path: string): DataWithId<Data>[] => {
  const [samples, setSamples] = useState<DataWithId<Data>[]>([]);
  useEffect(() => {
    const reading = collectionDataWithId(cloud.firestore().collection<Data>(path)).subscribe(setSamples);
    return () => reading.unsubscribe();
  }, [path]);
  return samples;
};
