import type { AlertBlockMessage, Contract } from '../src/core/store/records.ts';
import { customerNames } from './company/customers.ts';
import { signIn } from './testClient.ts';
import { World } from './world.ts';

const up = '/up-cross-down';
const paymentInfo = `GET ${up}/login/paymentInfo`;
const history = 'POST /customer-care/customerRequests/history';

describe.each(customerNames)('%s', (customer) => {
  test('gets the same bills and contracts in all answers, and no answer fails', async () => {
    const world = new World({ customer, switches: { enable_alert_v2: true } });
    const app = await signIn(world);
    const fromToken: Contract[] = app.answer.initialInfo.contracts;
    const read = async (key: string, options = {}) => {
      const answer = await app.ask(key, options);
      expect([key, answer.status]).toEqual([key, 200]);
      return answer.body;
    };

    expect((await read(`GET ${up}/login/initialInfo`)).contracts).toEqual(fromToken);
    expect((await read(paymentInfo)).contracts).toEqual(fromToken);
    const methods = await read(`GET ${up}/userInfo/paymentinfo`);
    const alerts: AlertBlockMessage[] = (await read(`GET ${up}/userInfo/alerts`)).blockMessages;
    const bills = fromToken.flatMap(({ paymentInfo: all = [] }) => all);
    const alerted = alerts.flatMap(({ invoiceDetail = [] }) => invoiceDetail);
    expect(bills).toEqual(expect.arrayContaining(alerted));

    for (const contract of fromToken) {
      const { gpon, paymentMethod, paymentMean } = contract;
      expect(methods[gpon]).toMatchObject({ paymentType: paymentMean, ...paymentMethod });
      const headers = { Contract: gpon };
      const standing = await read(`GET ${up}/paymentMethod/eligibility`, { headers });
      expect(standing.isCompliant).toBe(contract.compliantPayment);
      for (const path of ['paymentMethod/startChangeDaccInfo', 'productCatalog/getAddons'])
        await read(`GET ${up}/${path}`, { headers });
      await read(`GET ${up}/invoice/unlockInTrust`, { headers });
      await read(history, { headers, body: { cdContrato: gpon } });
    }
    await read('GET /customer-care/feedback/getLastFeedback');
    const { formattedCpf, cpf } = app.answer.initialInfo.userInfo;
    expect(
      await read(`GET ${up}/document/validate`, { headers: { userId: formattedCpf } }),
    ).toEqual({ valid: true });
    await read(`GET ${up}/document/analysisStatus`, { headers: { userId: cpf } });
    expect(world.received.filter(({ refused }) => refused)).toEqual([]);
  });
});

test('a new billet takes the place of the old one everywhere', async () => {
  const world = new World({ customer: 'maria' });
  const maria = await signIn(world);
  const [contract]: Contract[] = maria.answer.initialInfo.contracts;
  const old = contract?.paymentInfo?.[0];
  expect(old).toMatchObject({ isBilletValid: false, delayedDays: 16 });

  const made = await maria.ask(`POST ${up}/invoice/generate/${old?.barCode}`);
  expect(made.body).toMatchObject({ oldInvoice: old, invoice: { isBilletValid: true } });
  const [now] = (await maria.ask(paymentInfo)).body.contracts;
  expect(now.paymentInfo[0]).toEqual(made.body.invoice);
  expect((await maria.ask(history, { body: { cdContrato: now.gpon } })).body).toMatchObject({
    customerRequests: [{ protocolNumber: made.body.protocol.number }],
  });
});
