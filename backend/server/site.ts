import type { IncomingMessage } from 'node:http';
import type { Accounts } from '@backend/market';
import { decodeText } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { readAccount } from '@backend/rest/router';
import { findRoute } from '@backend/rest/routes';
import { fileResponse } from './fileResponse';
import { handleFlags } from './flagService';
import { addressOf, checkLength, readRequest } from './httpResponse';
import { createImageResizer } from './imageResizer';
import { drawInitials, findInitials } from './initials';
import { serveLegalPage } from './legalPages';
import { OUTSIDE_SHOPS } from './outsideShops';
import { createOwnFiles } from './ownFiles';
import { POST_LINKS } from './postLinks/postLinksService';
import { SIGNED_UPLOADS, type SignedUploads } from './signedUploads';
import { createSinks } from './sinks';
import type { Uploads } from './uploads';

const LARGEST_UPLOAD = 500_000_000;
const LARGEST_BODY = 1_000_000;
const SMS_CODES = '/sms-codes/';
const SIGN_IN = '/sign-in/';

interface SiteParts {
  address: string;
  accounts: Accounts;
  uploads: Uploads;
  signedUploads: SignedUploads;
  handleOperation(request: Request): Promise<Response>;
  handleClips(request: Request): Promise<Response>;
  handleShops(request: Request): Promise<Response>;
  handlePostLinks(request: Request): Promise<Response>;
  /** Shipping labels and packing slips. */
  servePapers(path: string): Response;
  /** Stand-ins for other companies' pages, where users sign in or open their wallet. */
  handleSignIn(request: Request, page: string): Promise<Response>;
  serveSmsCode?(phoneNumber: string): Response;
  handleTray?(request: Request): Promise<Response>;
  /** `path` is still percent-encoded. */
  servePage?(request: Request, path: string): Promise<Response>;
}

/**
 * Everything that the server serves over plain HTTP: files, pictures, the API's operations and, if it has one, the web
 * build.
 */
export const createSite = (parts: SiteParts) => {
  const {
    address,
    accounts,
    uploads,
    signedUploads,
    handleOperation,
    handleClips,
    handleShops,
    handlePostLinks,
    servePapers,
    handleSignIn,
    serveSmsCode,
    handleTray,
    servePage,
  } = parts;
  const ownFiles = createOwnFiles(uploads, [address, address.replace('127.0.0.1', 'localhost')]);
  const sinks = createSinks();
  const resizeImage = createImageResizer(ownFiles.findByAddress);

  const upload = async (incoming: IncomingMessage, path: string) => {
    checkLength(incoming, LARGEST_UPLOAD);
    const me = readAccount(incoming.headers.authorization, accounts);
    await uploads.save(decodeText(path.replace('/files/', '')), incoming, me);
    return Response.json({ downloadUrl: address + path });
  };
  const sendFile = async (request: Request, path: string) => {
    const file = (await ownFiles.find(path)) ?? refuse('NOT_FOUND', `There is no file ${path}`);
    return fileResponse(file, request);
  };

  return async (incoming: IncomingMessage): Promise<Response> => {
    const { pathname: path } = addressOf(incoming);
    if (incoming.method === 'POST' && path.startsWith('/files/')) return upload(incoming, path);
    if (incoming.method === 'PUT' && path.startsWith(SIGNED_UPLOADS)) {
      checkLength(incoming, LARGEST_UPLOAD);
      return signedUploads.receive(path, incoming);
    }
    checkLength(incoming, LARGEST_BODY);
    const request = await readRequest(incoming);
    const initials = findInitials(request.url);
    if (initials) return drawInitials(initials);
    if (path === '/images:resize') return resizeImage(request);
    if (/^\/(files|media)\//.test(path)) return sendFile(request, path);
    if (path.startsWith('/clips/')) return handleClips(request);
    if (path.startsWith(`${POST_LINKS}/`)) return handlePostLinks(request);
    if (path.startsWith('/papers/')) return servePapers(path);
    if (path.startsWith(OUTSIDE_SHOPS)) return handleShops(request);
    const sink = sinks[path];
    if (sink) return sink(request);
    if (path === '/v1/initialize') return handleFlags(request);
    if (path.startsWith('/legal/')) return serveLegalPage(path);
    if (path === '/otclogin' || path === '/rovanta' || /^\/seller-dashboard(\/|$)/.test(path))
      return serveLegalPage('/legal/seller-dashboard');
    if (path.startsWith(SIGN_IN)) return handleSignIn(request, path.slice(SIGN_IN.length));
    if (serveSmsCode && path.startsWith(SMS_CODES))
      return serveSmsCode(decodeText(path.slice(SMS_CODES.length)));
    if (handleTray && path === '/tray') return handleTray(request);
    if (servePage && request.method === 'GET' && !findRoute('GET', path)) return servePage(request, path);
    return handleOperation(request);
  };
};
