import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { rm } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { approveApplicants } from '@backend/demo/approveApplicants';
import { carryParcels } from '@backend/demo/carryParcels';
import { keepTalking } from '@backend/demo/keepTalking';
import { allFunctions } from '@backend/functions/allFunctions';
import { creditCompletedSales } from '@backend/functions/creditCompletedSales';
import { endLostCalls } from '@backend/functions/endLostCalls';
import { followGiftListings } from '@backend/functions/followGiftListings';
import { followShowPresence } from '@backend/functions/followShowPresence';
import { forgetDeletedShows } from '@backend/functions/forgetDeletedShows';
import { hideMutedComments } from '@backend/functions/hideMutedComments';
import { pauseLostShows } from '@backend/functions/pauseLostShows';
import { processStoreReels } from '@backend/functions/processStoreReels';
import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { seedMarket } from '@backend/seed';
import { createOutsidePages } from '@backend/signIn/outsidePages';
import { auditTime } from 'rxjs';
import { openChatGateway } from './chatGateway';
import { createClipsService } from './clipsService';
import { handleLocally } from './httpResponse';
import { openLiveSocket } from './liveSocket';
import { createOrderPapers } from './orderPapers';
import { createOutsideShops } from './outsideShops';
import { createPostLinksService } from './postLinks/postLinksService';
import { createSignedUploads } from './signedUploads';
import { createSite } from './site';
import { showSmsCodes } from './smsCodes';
import { createStateFile } from './stateFile';
import { createTrayPage } from './trayPage';
import { createUploads } from './uploads';
import { createWebBuild } from './webBuild';

export interface ServerOptions {
  /** 0 chooses any free port. */
  port: number;
  /** Stores the backend's data in this file, and uploads in a folder beside it. */
  data?: string;
  /** The folder of an exported web build, which is then served at the same URL. */
  web?: string;
  /**
   * Shows what would be sent to phones: codes in the terminal and at "/sms-codes/+15550100", notifications at "/tray".
   */
  smsCodes?: boolean;
  /** The seeded users keep commenting in their shows while a viewer watches. */
  smallTalk?: boolean;
  /** Every application to sell is approved after a short while. */
  approvals?: boolean;
  /** Parcels get their labels and arrive within minutes. */
  carriers?: boolean;
}

const listen = async (http: Server, port: number) => {
  http.listen(port, '127.0.0.1');
  await once(http, 'listening');
  return `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
};

/** Opens the backend's data as it was saved, or seeds new data. */
const openMarket = (address: string, data: string | undefined) => {
  const hub = createHub();
  Object.assign(hub.functions, allFunctions);
  const stateFile = data ? createStateFile(data, address) : undefined;
  if (!stateFile?.load(hub.load)) seedMarket(hub, { mediaUrl: `${address}/media`, now: Date.now() });

  processStoreReels(hub);
  creditCompletedSales(hub);
  followShowPresence(hub);
  pauseLostShows(hub);
  endLostCalls(hub);
  hideMutedComments(hub);
  forgetDeletedShows(hub);
  followGiftListings(hub);

  const save = () => stateFile?.write(hub.save());
  save();
  const saving = hub.changes$.pipe(auditTime(1000)).subscribe(save);
  const close = () => {
    saving.unsubscribe();
    save();
    stateFile?.release();
  };
  return { hub, close };
};

export const startServer = async (options: ServerOptions) => {
  const { port, data, web, smsCodes, smallTalk, approvals, carriers } = options;
  const http = createServer();
  const address = await listen(http, port);
  const { hub, close: closeMarket } = openMarket(address, data);
  const endTalk = smallTalk ? keepTalking(hub) : undefined;
  if (approvals) approveApplicants(hub);
  if (carriers) carryParcels(hub, address);
  const uploadFolder = data ? `${data}.files` : join(tmpdir(), `market-${randomUUID()}`);

  // Must come before the chat gateway, which passes other requests on only to listeners that exist already.
  http.on(
    'request',
    handleLocally((incoming) => site(incoming)),
  );
  const live = openLiveSocket(http, hub);
  const chat = openChatGateway(http, hub.accounts);
  const uploads = createUploads(uploadFolder);
  const signedUploads = createSignedUploads(address, uploads);
  const site = createSite({
    address,
    accounts: hub.accounts,
    uploads,
    signedUploads,
    handleOperation: createRouter(allHandlers, hub, chat),
    handleClips: createClipsService(hub, signedUploads),
    handleShops: createOutsideShops(hub.documents),
    handlePostLinks: createPostLinksService(hub),
    servePapers: createOrderPapers(hub.documents),
    handleSignIn: createOutsidePages(hub),
    serveSmsCode: smsCodes ? showSmsCodes(hub.accounts) : undefined,
    handleTray: smsCodes ? createTrayPage(hub, !!web) : undefined,
    servePage: web ? createWebBuild(web) : undefined,
  });

  return {
    address,
    /** Direct access to the data for code in the same process, like the benchmark. */
    market: hub,
    close: async () => {
      endTalk?.();
      live.close();
      http.closeAllConnections();
      await chat.close();
      closeMarket();
      if (!data) await rm(uploadFolder, { recursive: true, force: true });
    },
  };
};
