// Prints how heavy the app is beside a bare screen on the same toolkit, in the browser, on a processor
// slowed down to that of an old phone. The lowest of several rounds counts: all else is the machine's noise.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { everythingOpen } from '../simulator/switches.ts';
import { chromium as executablePath } from './chromium.js';
import { pressEverything } from './presses.ts';

const SLOWDOWN = 6;
const ROUNDS = 7;
/** Presses are timed as browsers' own tools time them; the median of the rounds counts. */
const PRESS_SLOWDOWN = 4;
const PRESS_ROUNDS = 5;

function build(project: string, output: string) {
  const env = { ...process.env, EXPO_PUBLIC_ENV: 'e2e', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const args = ['expo', 'export', '-p', 'web', '--output-dir', output, project];
  const { status, stderr } = spawnSync('npx', args, { env, encoding: 'utf8' });
  if (status !== 0) throw new Error(stderr);
}

const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };
function serve(folder: string, port: number) {
  createServer(({ url = '/' }, answer) => {
    const { pathname } = new URL(url, 'http://localhost');
    const file = pathname === '/' ? '/index.html' : pathname;
    answer.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    answer.end(readFileSync(join(folder, file)));
  }).listen(port);
  return `http://localhost:${port}`;
}

build('.', 'dist/web');
build('scripts/bare', '../../dist/bare');
const app = serve('dist/web', 8201);
const bare = serve('dist/bare', 8202);
await import('../simulator/serve.ts');
let browser = await chromium.launch({ executablePath });

/** A visit by somebody who has used the app before and wants no show. */
async function visit<Result>(
  address: string,
  slowdown: number,
  visitor: (page: Page) => Promise<Result>,
  switches = {},
) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'pt-BR',
    reducedMotion: 'reduce',
    extraHTTPHeaders: { 'X-Simulator-World': `bench ${Math.random()}` },
  });
  await context.request.post('http://localhost:4000/simulator/reset', { data: { switches } });
  await context.addInitScript(() => localStorage.setItem('hasAlreadyOnboarding', 'true'));
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address, { waitUntil: 'commit' });
  const result = await visitor(page);
  await context.close();
  return result;
}

/** How long after the page's start it shows the text. */
const timeUntil = (page: Page, text: string) =>
  page.evaluate(async (wanted) => {
    const frame = () => new Promise(requestAnimationFrame);
    while (!document.getElementById('root')?.textContent?.includes(wanted)) await frame();
    await frame();
    return performance.now();
  }, text);

const loadedCode = (page: Page) =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );

async function signIn(page: Page) {
  const preLogin = await timeUntil(page, 'Com que perfil');
  const press = await page.evaluate(() => {
    document.querySelector<HTMLElement>('[data-testid=varejoEntrar]')?.click();
    return performance.now();
  });
  const home = (await timeUntil(page, 'Zelto, Ana!')) - press;
  return { preLogin, home, code: await loadedCode(page) };
}

const controls = ['Pagamentos', 'Detalhes', 'Voltar', 'Produtos', 'Suporte', 'Mais', 'Início'];

/** The memory in use after so many changes of tab and screen, at the end of a round through them. */
async function heapAfter(page: Page, changes: number) {
  for (let left = changes; left > 0; left -= controls.length) {
    for (const name of controls) {
      const control = page.getByRole('tab', { name }).or(page.getByRole('button', { name }));
      const link = page.getByText(name, { exact: true });
      await control.or(link).first().click();
    }
  }
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize;
}

const rounds = { bare: [] as number[], preLogin: [] as number[], home: [] as number[] };
let code = 0;
for (let round = 0; round < ROUNDS; round += 1) {
  rounds.bare.push(await visit(bare, SLOWDOWN, (page) => timeUntil(page, 'Pronto')));
  const times = await visit(app, SLOWDOWN, signIn);
  rounds.preLogin.push(times.preLogin);
  rounds.home.push(times.home);
  code = times.code;
}
const bareCode = await visit(bare, 1, async (page) => {
  await timeUntil(page, 'Pronto');
  return loadedCode(page);
});
const presses: Record<string, number>[] = [];
async function pressAround(page: Page) {
  await page.evaluate("localStorage.setItem('showIncentiveBs', 'true')"); // no tip covers the home
  await signIn(page);
  return pressEverything(page);
}
for (let round = 0; round < PRESS_ROUNDS; round += 1)
  presses.push(await visit(app, PRESS_SLOWDOWN, pressAround, everythingOpen));
await browser.close();
// The machine code that browsers make of busy functions is no memory of the app's.
browser = await chromium.launch({ executablePath, args: ['--js-flags=--jitless'] });
const [after20, after200] = await visit(app, 1, async (page) => {
  await signIn(page);
  return [await heapAfter(page, 20), await heapAfter(page, 180)] as const;
});

const standard = Math.min(...rounds.bare);
const report = (title: string, value: number, unit: string, ratio: number) =>
  console.log(
    `${title.padEnd(34)}${value.toFixed(2).padStart(6)} ${unit}${ratio.toFixed(2).padStart(7)} ×`,
  );
console.log(
  `Beside a bare screen (${(standard / 1000).toFixed(2)} s, ${(bareCode / 1e6).toFixed(2)} MB):`,
);
const [preLogin, home] = [Math.min(...rounds.preLogin), Math.min(...rounds.home)];
report('start to the choice of a profile', preLogin / 1000, 's ', preLogin / standard);
report('sign-in to a usable home', home / 1000, 's ', home / standard);
report('code loaded until then', code / 1e6, 'MB', code / bareCode);
report('memory after 200 changes, not 20', after200 / 1e6, 'MB', after200 / after20);
console.log(`From a press to its content, ${PRESS_SLOWDOWN} × slower:`);
for (const name of Object.keys(presses[0]!)) {
  const times = presses.map((round) => round[name]!).sort((one, other) => one - other);
  console.log(`${name.padEnd(34)}${String(times[PRESS_ROUNDS >> 1]).padStart(6)} ms`);
}
process.exit();
