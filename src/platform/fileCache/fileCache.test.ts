import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

let server: Server;
let answer: RequestListener;
let requests: string[];

/** As after a restart: only what the browser's cache holds is left. */
const restart = () => {
  jest.resetModules();
  return require('./fileCache').fileCache as typeof import('./fileCache').fileCache;
};

const addressOf = (name: string) => `http://127.0.0.1:${(server.address() as AddressInfo).port}/${name}`;
const read = async (address?: string) => (await fetch(address as string)).text();

beforeEach(done => {
  requests = [];
  answer = (request, response) => response.end(`content of ${request.url}`);
  server = createServer((request, response) => {
    requests.push(`${request.method} ${request.url}`);
    answer(request, response);
  }).listen(0, '127.0.0.1', done);

  const files = new Map<string, Response>();
  const cache = {
    match: async (key: string) => files.get(key)?.clone(),
    put: async (key: string, file: Response) => void files.set(key, file),
  };
  Object.assign(globalThis, { caches: { open: async () => cache } });
});

afterEach(done => {
  server.closeAllConnections();
  server.close(() => done());
});

test('a file is fetched once, also for two who ask at the same time, and stays over a restart', async () => {
  const fileCache = restart();
  expect(await fileCache.find('squat.mp4')).toBeUndefined();
  const [first, second] = await Promise.all([
    fileCache.download(addressOf('squat'), 'squat.mp4'),
    fileCache.download(addressOf('squat'), 'squat.mp4'),
  ]);
  expect(second).toBe(first);
  expect(await read(first)).toBe('content of /squat');
  expect(await read(await restart().find('squat.mp4'))).toBe('content of /squat');
  expect(requests).toEqual(['GET /squat']);
});

test('a file that is refused or broken off counts for nothing, and is fetched anew', async () => {
  const fileCache = restart();
  answer = (_request, response) => response.writeHead(404).end('not found');
  await expect(fileCache.download(addressOf('squat'), 'squat.mp4')).rejects.toThrow('The file could not be loaded.');
  answer = (_request, response) => {
    response.writeHead(200, { 'content-length': 100 }).write('half');
    setTimeout(() => response.destroy(), 20);
  };
  await expect(fileCache.download(addressOf('squat'), 'squat.mp4')).rejects.toThrow('No connection.');
  expect(await restart().find('squat.mp4')).toBeUndefined();

  answer = (_request, response) => response.end('whole');
  expect(await read(await fileCache.download(addressOf('squat'), 'squat.mp4'))).toBe('whole');
});

test('a server that lets no page read its files is shown from its own address; none at all is no connection', async () => {
  const fileCache = restart();
  const url = addressOf('squat');
  answer = (request, response) => (request.method === 'HEAD' ? response.end() : response.destroy());
  expect(await fileCache.download(url, 'squat.mp4')).toBe(url);

  server.closeAllConnections();
  await new Promise(resolve => server.close(resolve));
  await expect(fileCache.download(url, 'squat.mp4')).rejects.toThrow('No connection.');
});
