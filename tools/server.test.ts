import { createServer, type OutgoingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import { faultOfServer } from './server.ts';

const open = { 'Access-Control-Allow-Origin': '*' };

test.each<[status: number, headers: OutgoingHttpHeaders, fault: RegExp | undefined]>([
  [200, { ...open, 'Cache-Control': 'no-cache' }, undefined],
  [404, { ...open, 'Cache-Control': 'no-cache' }, /missing/],
  [200, { 'Cache-Control': 'no-cache' }, /cannot read .*Access-Control-Allow-Origin/],
  [200, open, /old copies .*no-cache/],
])('a server that answers with status %i and the headers %o', async (status, headers, fault) => {
  const server = createServer((_request, response) => response.writeHead(status, headers).end('{}')).listen(0, '127.0.0.1');
  await new Promise((listens) => server.once('listening', listens));
  const settings = { app_base_url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/` };
  const found = await faultOfServer('releases/1.json', settings);
  await new Promise((closed) => server.close(closed));
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
  expect(await faultOfServer('releases/1.json', settings)).toMatch(/could not be requested/);
});
