import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { AvailableChannel, AvailablePost, Channel, Connection, PostLink } from '@/api/models/postLinks';
import type { Fields } from '@/wire/values';

interface Records {
  connections: Connection & { reaches: AvailableChannel[]; isExpired: boolean };
  channels: Channel & { connectionId: string };
  /** The seller's posts on the social platform. `id` has the same value as `extId`. */
  posts: AvailablePost & { id: string; accountExtId: string; position: number };
  rules: PostLink;
}
type Kind = keyof Records;

const names = { connections: 'connection', channels: 'channel', posts: 'post', rules: 'post link' };

/** The partner service's data about one seller. No access rule lets an app read these documents. */
export const partnerAccount = (documents: Documents, sellerId: string) => {
  const shelf = (kind: Kind) => `postLinkAccounts/${sellerId}/${kind}`;
  const list = <K extends Kind>(kind: K) =>
    documents.list(shelf(kind)).map(({ id, data }) => ({ ...data, id }) as unknown as Records[K]);
  return {
    list,
    require: <K extends Kind>(kind: K, id: string) =>
      list(kind).find((one) => one.id === id) ?? refuse('NOT_FOUND', `This ${names[kind]} does not exist.`),
    put: <K extends Kind>(kind: K, record: Records[K]) => {
      const { id, ...data } = record;
      documents.set(`${shelf(kind)}/${id}`, data as Fields);
      return record;
    },
    delete: (kind: Kind, id: string) => documents.delete(`${shelf(kind)}/${id}`),
  };
};
export type PartnerAccount = ReturnType<typeof partnerAccount>;
