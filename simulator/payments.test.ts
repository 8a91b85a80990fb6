/*
 * Plays the payment changes of a simulated customer against a fresh world for each test. `open`
 * signs in and gives the test a way to ask endpoints and to read the contract again. Changes that
 * wait for somebody else stay pending until `happen` fires an event on the same world, so the
 * reads before and after an event belong where they stand. The scenarios rest on which customer is
 * chosen, since the blocked services or the failed charge are there from the start.
 */
import { happen } from './events.ts';
import { signIn } from './testClient.ts';
import { World, type WorldOptions } from './world.ts';

const up = '/up-cross-down';

async function open(
  customer: 'ana' | 'joao' | 'helena' | 'lucas' | 'maria',
  switches?: WorldOptions['switches'],
) {
  const world = new World({ customer, switches });
  const app = await signIn(world);
  // Asks again on each call, so a test sees the contract as it is at that moment. What an earlier
  // call returned, such as `before`, stays as it was and serves for comparison.
  const contract = async () => (await app.ask(`GET ${up}/login/paymentInfo`)).body.contracts[0];
  return { world, contract, ...app };
}

test('a card typed into the hosted page becomes that of the contract', async () => {
  const { world, ask, contract } = await open('ana');
  const { sessionToken } = (await ask(`GET ${up}/userInfo/creditcard/sessionId/troca-cartao`)).body;
  const page = `http://localhost:4000${up}/userInfo/creditcard/page/${sessionToken}`;
  // Goes straight to the world instead of through `ask`, so the page gets none of the app's
  // headers; the token in its path is all that ties it to ana. The pattern stops before the
  // closing quote, which is why the expected links lack it.
  const links = async (headers?: HeadersInit) =>
    (await (await world.handle(new Request(page, { headers }))).text()).match(/href="[^"]+/g);
  expect(await links()).toContain('href="portavo://creditcard/success/generic');
  // With this Referer the same link is led through a page of the web build, and the app's own link
  // travels percent-encoded as a parameter.
  expect(await links({ Referer: 'http://localhost:8081/' })).toContain(
    'href="http://localhost:8081/applink.html?link=portavo%3A%2F%2Fcreditcard%2Fsuccess%2Fgeneric',
  );

  // Loading the page, even twice, leaves the old card in place; the new one is there only after
  // the app has asked for the protocol.
  expect((await contract()).paymentMethod.creditcard).toBe('4321');
  expect((await ask(`GET ${up}/userInfo/creditcard/protocol/true`)).body.code).toBe('0000');
  expect((await contract()).paymentMethod.creditcard).toBe('8765');
});

test('a change to billet takes effect, and costs more, once its order is done', async () => {
  const { world, ask, contract } = await open('ana');
  const before = await contract();
  const { orderNumber } = (await ask(`POST ${up}/paymentMethod/openChangeOrder`)).body;
  // Only asks for the price and changes nothing. The order number from the opening has to come
  // along here and again in the change itself.
  const price = await ask(`POST ${up}/paymentMethod/getPaymentMethodPrice`, {
    body: { orderNumber, oldMethod: '1', oldPrice: before.price, payMethod: { tpMethod: '2' } },
  });
  expect(price.body).toEqual({ code: '0000', isSamePrice: false, newPrice: before.price + 20 });

  const body = { orderNumber, payMethod: { tpMethod: '2' } };
  expect((await ask(`POST ${up}/paymentMethod/changePaymentMean`, { body })).body.code).toBe(
    '0000',
  );
  // While the change is pending no second order can be opened, and the contract still shows the
  // card at the old price.
  expect((await ask(`POST ${up}/paymentMethod/openChangeOrder`)).body).toEqual({ code: '9997' });
  expect(await contract()).toMatchObject({ paymentMean: 'creditcard', price: before.price });

  // Completing the orders brings the new means of payment and the 20 on top together, and frees
  // the way for another order.
  happen(world, 'ordersAreDone');
  expect(await contract()).toMatchObject({ paymentMean: 'billet', price: before.price + 20 });
  expect((await ask(`POST ${up}/paymentMethod/openChangeOrder`)).body.code).toBe('0000');
});

test('a bank account waits for its bank, which may not know it or refuse', async () => {
  const { world, ask, contract } = await open('joao');
  const begin = async () => (await ask(`GET ${up}/paymentMethod/startChangeDaccInfo`)).body;
  const { allBanks, protocol } = await begin();
  const info = { bank: allBanks[0], branch: '1234', digit: '0', shouldContinue: true };
  // The account number decides the answer: 9999 is turned down at once, 4711 goes on to the bank.
  // The refused try does not stand in the way of the next one under the same protocol.
  const change = async (account: string) =>
    (
      await ask(`POST ${up}/paymentMethod/changeDaccInfo`, {
        body: { ...info, account, protocol: protocol.number },
      })
    ).body;
  expect(await change('9999')).toMatchObject({ daccInfoValid: false });
  expect(await change('4711')).toEqual({ daccInfoValid: true, isConfirmationRequired: true });
  // An account that waits for its bank rules out a further change.
  expect((await begin()).isEligebleForChange).toBe(false);

  // A refusal leaves the old account, 56789, in force and adds an alert to the contract.
  happen(world, 'banksRefuse');
  expect(await contract()).toMatchObject({
    statusDACC: { alertType: 'errorRefused' },
    paymentMethod: { account: '56789' },
  });
  // The protocol of the first attempt still serves after the refusal. Once the bank agrees, the
  // account changes and the alert of the refusal is gone too.
  await change('4711');
  happen(world, 'banksAgree');
  expect(await contract()).toMatchObject({ paymentMethod: { account: '4711' } });
  expect((await contract()).statusDACC).toBeUndefined();
});

test('services blocked for a bill come back on trust, for four days and once', async () => {
  const { world, ask, contract } = await open('lucas');
  // `by` lets the same request go out under a later sign-in.
  const unlock = async (method: string, by = ask) =>
    (await by(`${method} ${up}/invoice/unlockInTrust`)).body.code;
  expect(await contract()).toMatchObject({ blockType: 'TOTAL_BLOCK' });
  // GET only asks whether an unlock is possible, so the POST after it still succeeds; the block
  // goes with the POST.
  expect(await unlock('GET')).toBe('SUCCESS');
  expect(await unlock('POST')).toBe('SUCCESS');
  expect((await contract()).blockType).toBeUndefined();
  expect(await unlock('GET')).toBe('ORDER_ALREADY_ASKED');
  for (let day = 0; day < 4; day++) happen(world, 'dayPasses');
  // An access token lasts an hour, so after four days the test has to sign in anew to ask on.
  const later = await signIn(world);
  expect(later.answer.initialInfo.contracts).toMatchObject([{ blockType: 'TOTAL_BLOCK' }]);
  // The answer differs from the one during the four days: the trust is used up, not merely under
  // way.
  expect(await unlock('GET', later.ask)).toBe('INVOICE_ALREADY_UNLOCKED');
});

test('a charge that failed for good is paid with detached billets, until there are too many', async () => {
  const { ask, contract } = await open('helena', {
    enable_detached_billet_elegibility_consult_for_client_cc: true,
  });
  const { period } = (await contract()).paymentInfo[0];
  const mayHave = async () =>
    (await ask(`POST ${up}/invoice/elegibility/validate/${period}`)).body.isElegible;
  const failed = 'isDaccOrCreditCardAndNonRecoverableError';
  expect((await contract()).paymentInfo[0][failed]).toBe(true);
  const headers = { shouldConsultElegibility: 'true' };
  const make = () => ask(`POST ${up}/invoice/elegibility/generate/${period}`, { headers });
  expect((await make()).body.invoice).toMatchObject({ [failed]: false, isBilletValid: true });
  // Three billets are the limit: after two the check still says yes, after three it says no, and a
  // fourth request gets 422.
  await make();
  expect(await mayHave()).toBe(true);
  await make();
  expect(await mayHave()).toBe(false);
  expect((await make()).status).toBe(422);
});

test('a repeated request for a new billet gets the same one', async () => {
  const { ask, contract } = await open('maria');
  const { barCode } = (await contract()).paymentInfo[0];
  const first = await ask(`POST ${up}/invoice/generate/${barCode}`);
  expect(first.body.barcode).not.toBe(barCode);
  // The repetition still names the old bar code, as a retry would, and must give the same status
  // and body instead of yet another billet.
  expect(await ask(`POST ${up}/invoice/generate/${barCode}`)).toEqual(first);
});
