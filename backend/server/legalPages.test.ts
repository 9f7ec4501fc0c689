import * as constants from '@/domain/constants';
import { serveLegalPage } from './legalPages';

const addresses = Object.values(constants).filter((value) => String(value).startsWith('/legal/'));

it.each(addresses)('%s has a page', async (address) => {
  const page = await (await serveLegalPage(String(address))).text();
  expect(page).toMatch(/<title>[\w' ]+<\/title>.*<h1>/s);
});

it.each(['/legal/nothing/', '/legal/../README', '/legal/%2e%2e/seed'])('%s has no page', async (address) => {
  await expect(serveLegalPage(address)).rejects.toThrow(/page/);
});
