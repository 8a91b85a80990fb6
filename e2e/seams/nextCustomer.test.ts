/*
 * Checks that nothing of one customer reaches the next one who signs in on the same phone without
 * a reload. The first group crosses each flow with each way a session can end, then lets the clock
 * run and looks through requests, page and storage for traces. The others hold one answer back
 * with holdBack, change customers through leaveWaiting and signInNext, and only then let the
 * answer arrive. The hold has to be in place before the request is sent, and the next customer's
 * page has to be filled before the release, or the late answer would have nothing to spoil.
 */
import type { Page } from '@playwright/test';

import { everythingOpen } from '../../simulator/switches.ts';
import type { WorldOptions } from '../../simulator/world.ts';
import { type Company, expect, press, receiveLink, signOut, test } from '../app.ts';
import { see, walk } from '../diagnostics/support.ts';
import { attach, copies, equip } from '../identity/phone.ts';
import { choose, takeSelfie } from '../identity/steps.ts';
import {
  chooseSlot,
  enter,
  givePhones,
  openHistory,
  openRepair,
  promiseAdult,
  repairs,
} from '../repairs/steps.ts';

const now = '2026-10-15T12:00:00-03:00';
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** On the same phone, without a new start of the app. */
async function signInNext(page: Page, company: Company, customer: WorldOptions['customer']) {
  // This button stands on the page for signed-out customers, so waiting for it makes sure the
  // first session is over before the company is reset. Later checks that expect no requests count
  // from that reset.
  await see(page, 'Pra você');
  await company.reset({ customer, now, switches: everythingOpen });
  // The wait is set up before the click, as an answer that came in between would otherwise be
  // missed.
  const signedIn = page.waitForResponse(/login\/token/);
  await page.getByText('Pra você', { exact: true }).click();
  await signedIn;
  await expect(page.getByRole('tab', { name: 'Início', selected: true })).toBeVisible();
}

type Flow = {
  customer?: WorldOptions['customer'];
  /**
   * Has to stop at the point where the flow is waiting, or one press short of sending its request.
   */
  reach: (page: Page) => Promise<unknown>;
  /** The request that learns of the end, and the button that sends it unless it is a poll. */
  request: { method: 'GET' | 'POST'; path: string };
  button?: string;
};

const flows: Record<string, Flow> = {
  diagnosis: {
    async reach(page) {
      await tab(page, 'Suporte');
      await walk(page, 'Internet lenta', 'Verificar rede');
      // The button going away shows that the diagnosis has started, so the ending falls in the
      // middle of it.
      await expect(page.getByRole('button', { name: 'Verificar rede' })).toBeHidden();
    },
    request: { method: 'POST', path: '/fixorastatus' },
  },
  chat: {
    async reach(page) {
      await tab(page, 'Mais');
      await walk(page, 'Precisa de ajuda?', 'Chat com atendente');
      await see(page, 'Em breve, vamos atender você...');
    },
    request: { method: 'GET', path: '/getEvents' },
  },
  'change of the Wi-Fi': {
    async reach(page) {
      await tab(page, 'Suporte');
      await walk(page, 'Configure suas redes', 'Trocar o nome', 'Continuar');
      await page.getByRole('radio', { name: 'Visitas' }).click();
      await press(page, 'Continuar');
      await page.getByLabel('Nome da rede').fill('Casa da Ana');
      await press(page, 'Mudar nome');
      await expect(page.getByLabel('Nome da rede')).toBeHidden();
    },
    request: { method: 'POST', path: '/fixorastatus' },
  },
  booking: {
    customer: 'tiago',
    async reach(page) {
      await openRepair(page, repairs.booked);
      await press(page, 'Reagendar visita');
      await promiseAdult(page);
      await chooseSlot(page, '20/10', '08:00 - 12:00');
      await givePhones(page);
    },
    request: { method: 'POST', path: '/repairconfirmreschedule' },
    button: 'Confirmar visita',
  },
  upload: {
    async reach(page) {
      await tab(page, 'Mais');
      await press(page, 'Confirmação de identidade');
      await press(page, 'Continuar');
      await choose(page, 'Outro documento', 'Anexar foto já existente');
      await attach(page, 'Frente', 'red');
      // Moves the page's clock on by four seconds, running the timers due on the way, instead of
      // waiting in real time.
      await page.clock.runFor(4000);
      await press(page, 'Continuar');
      await takeSelfie(page);
      // Makes sure there is a photo to clean up; otherwise the count of zero at the end would
      // prove nothing for this flow.
      expect(await copies(page)).toBeGreaterThan(0);
    },
    request: { method: 'POST', path: '/sendAnalysis' },
    button: 'Enviar',
  },
};

/**
 * Each ending is delivered through the flow's own request, so it is the flow itself that learns of
 * it while it is busy.
 */
const endings: Record<string, (company: Company, flow: Flow) => Promise<void>> = {
  'a sign-out': (company, { request }) => company.answer([{ ...request, status: 460, times: 0 }]),
  // The sessions expire first: a flow that polls may ask at any moment, and with the order
  // reversed it could get a 401 while its session was still good.
  async 'a lost session'(company, { request }) {
    await company.happen('sessionsExpire');
    await company.answer([{ ...request, status: 401, times: 0 }]);
  },
};

// Five flows with two endings each make ten tests.
for (const [name, flow] of Object.entries(flows))
  for (const [ending, end] of Object.entries(endings))
    test(`${ending} in the middle of the ${name} leaves nothing behind`, async ({
      page,
      company,
    }) => {
      test.setTimeout(90_000);
      // Needed for every flow and not just the upload, as each test ends by counting the copies of
      // photos.
      await equip(page);
      await enter(page, company, { customer: flow.customer ?? 'ana', switches: everythingOpen });
      await flow.reach(page);
      await end(company, flow);
      // Flows without a button poll, so the ending reaches them by itself.
      if (flow.button) await press(page, flow.button);
      await signInNext(page, company, 'joao');
      // This notice belongs to the new customer, so his home page has loaded. The request for
      // notifications is awaited next, so that it does not arrive between the two lists of paths
      // compared below.
      await see(page, 'Seu e-mail precisa de atenção');
      await expect.poll(() => company.requests('/notification')).toHaveLength(1);

      const paths = async () =>
        (await company.requests()).map(({ path }) => path).filter((path) => !path.includes('/v1/'));
      const asked = await paths();
      // Twelve jumps of one minute rather than one of twelve: a jump fires a due timer at most
      // once, so a poll that sets itself again would show up only once in a single jump.
      for (let minutes = 0; minutes < 12; minutes++) await page.clock.fastForward('01:00');
      expect(await paths()).toEqual(asked);
      // The old flow did send this request, but before the reset in signInNext. One found here
      // would have been sent in the new customer's session.
      expect(await company.requests(flow.request.path)).toEqual([]);
      await expect(page.getByRole('tab', { name: 'Início', selected: true })).toBeVisible();
      await expect(page.getByRole('dialog')).toBeHidden();
      // The word boundary keeps longer words that begin with "Ana" from matching.
      expect(await page.locator('body').textContent()).not.toMatch(/Ana\b|Tiago|Rua das Flores/);
      expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(
        /fixora|GP0000000001|GP0000000014/i,
      );
      // Photos wait for their own customer; they go as soon as another one comes near them.
      await tab(page, 'Mais');
      await press(page, 'Confirmação de identidade');
      await expect.poll(() => copies(page)).toBe(0);
    });

/** Keeps the company's next answer to this request on its way, until the function answered is called. */
async function holdBack(page: Page, address: RegExp) {
  // Two signals: one lets the held answer go, the other tells that the page has been given it.
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
  const { promise: isDelivered, resolve: deliver } = Promise.withResolvers<void>();
  await page.route(
    address,
    async (route) => {
      // The request goes to the company at once, still as the old customer's; only the answer is
      // kept. As the route is used once, the same request from the next customer passes freely.
      const response = await route.fetch();
      await isReleased;
      await route.fulfill({ response });
      deliver();
    },
    { times: 1 },
  );
  // Waits for delivery and then half a second more, so that a check for something absent does not
  // pass before the app has had time to react. If the request was never made, this never returns
  // and the test times out.
  return async () => {
    release();
    await isDelivered;
    await page.waitForTimeout(500); // for whatever it would do
  };
}

/** A link leads past the overlay of a request that is still under way. */
async function leaveWaiting(page: Page) {
  await receiveLink(page, 'portavo://pagamentos');
  await signOut(page);
}

test("a history that comes late is not the next customer's", async ({ page, company }) => {
  await enter(page, company, { customer: 'tiago' });
  const arrive = await holdBack(page, /customerRequests\/history/);
  await openHistory(page);
  await leaveWaiting(page);
  await signInNext(page, company, 'carla');
  await receiveLink(page, 'portavo://histprotocols/GP0000000009');
  // An entry of the new customer's own has to be on show first, so that a late history would have
  // a list to replace.
  await see(page, 'Cancelamento');
  await arrive();
  await expect(page.getByText('Reparo')).toHaveCount(0);
});

test("a billet that comes late does not replace the next customer's bill", async ({
  page,
  company,
}) => {
  await enter(page, company, { customer: 'maria', switches: everythingOpen });
  const arrive = await holdBack(page, /invoice\/generate/);
  const asked = page.waitForRequest(/invoice\/generate/);
  await tab(page, 'Suporte');
  await walk(page, 'Internet lenta', 'Gerar boleto');
  // Signing out before the request has left would leave no late answer to test.
  await asked;
  await leaveWaiting(page);
  await signInNext(page, company, 'lucas');
  await tab(page, 'Pagamentos');
  await see(page, 'Contas em aberto');
  // Comparing the whole text catches any change the late billet makes, without naming what it
  // would look like.
  const before = await page.locator('body').textContent();
  await arrive();
  expect(await page.locator('body').textContent()).toBe(before);
});

test('a change of channel under way neither holds up nor is told to the next customer', async ({
  page,
  company,
}) => {
  const openProfile = () => receiveLink(page, 'portavo://userprofile');
  // A locator is looked up anew at each use, so this one finds the first customer's switch and
  // later the next one's.
  const whatsapp = page.getByRole('switch', { name: 'WhatsApp' });
  await enter(page, company, { customer: 'ana' });
  const arrive = await holdBack(page, /userInfo\/channel/);
  await openProfile();
  await whatsapp.click();
  await leaveWaiting(page);
  await signInNext(page, company, 'joao');
  await openProfile();
  // The old request is still held at this point, so an enabled switch shows that the new customer
  // need not wait for it.
  await expect(whatsapp).toBeEnabled();
  await arrive();
  // Counts at once instead of retrying, since a retrying check would pass as soon as a message had
  // faded.
  expect(await page.getByText(/com sucesso/).count()).toBe(0);
  await expect(whatsapp).toBeChecked();
});

test('a card page that is prepared too late opens for nobody, and a double press prepares one', async ({
  page,
  company,
}) => {
  await enter(page, company, { customer: 'helena', switches: everythingOpen });
  const arrive = await holdBack(page, /paymentgateway\/sessioninfo/);
  await tab(page, 'Suporte');
  await press(page, /^Meus conteúdos/);
  await page.getByRole('button', { name: 'Alterar dados do cartão' }).dblclick();
  // The answer is being held, so the second press comes while the first request is under way and
  // must not send another.
  await expect.poll(() => company.requests('/sessioninfo')).toHaveLength(1);
  await leaveWaiting(page);
  await signInNext(page, company, 'joao');
  await arrive();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a bill that is fetched too late is not handed to the next customer', async ({
  page,
  company,
}) => {
  let files = 0;
  // Counted from before the sign-in, so a download at any point of the test is noticed.
  page.on('download', () => (files += 1));
  await enter(page, company, { customer: 'joao' });
  const arrive = await holdBack(page, /invoice\/file/);
  const asked = page.waitForRequest(/invoice\/file/);
  await tab(page, 'Pagamentos');
  await page.getByText('Detalhes').filter({ visible: true }).last().click();
  await press(page, /^Baixar/);
  await asked;
  await leaveWaiting(page);
  await signInNext(page, company, 'ana');
  await arrive();
  expect(files).toBe(0);
});

test('a cancellation that is allowed too late is not sent as the next customer', async ({
  page,
  company,
}) => {
  await enter(page, company, { customer: 'tiago', switches: everythingOpen });
  const arrive = await holdBack(page, /blockconsult/);
  const asked = page.waitForRequest(/blockconsult/);
  await openRepair(page, repairs.booked);
  await press(page, 'Cancelar visita');
  await press(page, 'Cancelar a visita técnica');
  await asked;
  await leaveWaiting(page);
  await signInNext(page, company, 'carla');
  await arrive();
  // Asking whether the visit may be cancelled and cancelling it are separate requests. The late
  // answer to the first must not set off the second now that somebody else is signed in.
  expect(await company.requests('/repairschedulecancellation')).toEqual([]);
});

test('an order that is answered too late is not completed as the next customer', async ({
  page,
  company,
}) => {
  await enter(page, company, { customer: 'nina', switches: everythingOpen });
  const arrive = await holdBack(page, /purchaseaddon\/purchase/);
  await tab(page, 'Produtos');
  await page
    .getByTestId(/^Meus\sProdutos$/)
    .getByRole('button', { name: 'Eu quero' })
    .click();
  await page.getByRole('checkbox', { name: 'Lidora Max' }).click();
  await press(page, 'Confirmar');
  await see(page, 'Confira o valor');
  await press(page, 'Confirmar');
  // The order has to have reached the company before the customer leaves; what comes late is only
  // its answer.
  await expect.poll(() => company.requests('/purchase')).toHaveLength(1);
  await leaveWaiting(page);
  await signInNext(page, company, 'joao');
  await arrive();
  const sent = (await company.requests()).map(({ path }) => path);
  // Filters by the common part of the path, so a later step of the order is caught as well as a
  // repeated purchase.
  expect(sent.filter((path) => path.includes('/purchaseaddon/'))).toEqual([]);
});
