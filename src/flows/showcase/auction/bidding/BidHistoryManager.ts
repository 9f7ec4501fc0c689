import AppStorage from '@/services/storage/AppStorage';

interface Entry {
  showId: string;
  timestamp: number;
}

const KEY = 'user.bid_history';
const DAY = 24 * 60 * 60 * 1000;

const isEntry = (value: Partial<Entry> | null): value is Entry =>
  typeof value?.showId === 'string' && typeof value.timestamp === 'number';

/** Remembers for a day in which shows a first bid was confirmed on this device. */
export class BidHistoryManager {
  private entries: Entry[] = [];
  private loading: Promise<void> | undefined;

  initialize(): Promise<void> {
    this.loading ??= this.load();
    return this.loading;
  }
  async getIsFirstBidForShow(showId: string): Promise<boolean> {
    await this.initialize();
    return !this.entries.some((entry) => entry.showId === showId);
  }
  async logBidForShow(showId: string): Promise<void> {
    if (!(await this.getIsFirstBidForShow(showId))) return;
    this.entries.push({ showId, timestamp: Date.now() });
    await this.save();
  }
  save(): Promise<void> {
    return AppStorage.storeJSONData(KEY, this.entries);
  }

  private async load() {
    const stored = await AppStorage.getJSONData<unknown>(KEY);
    if (!Array.isArray(stored)) return;
    this.entries = stored.filter(isEntry).filter(({ timestamp }) => timestamp > Date.now() - DAY);
    if (this.entries.length < stored.length) await this.save();
  }
}
