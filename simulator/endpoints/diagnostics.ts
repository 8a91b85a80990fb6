import { z } from 'zod';

import { isUnlocked } from '../company/answers.ts';
import { daysLate } from '../company/bills.ts';
import { pollAction, startAction, stepNames, WAIT_SECONDS } from '../company/line.ts';
import type { Account, Customer } from '../company/model.ts';
import { type Endpoints, forCustomer, gpon, refuse } from '../endpoint.ts';

/** The contract that a request names in its body. */
export const accountNamed = ({ accounts }: Customer, { cdContrato }: { cdContrato: string }) =>
  accounts.find((account) => account.gpon === cdContrato) ??
  refuse('body.cdContrato: no contract of the customer');

const ofContract = z.strictObject({ cdContrato: gpon });
const ofDiagnosis = ofContract.extend({
  origin: z.enum(['slowNetwork', 'noNetwork', 'freqDisconnections', 'myContents']),
});

/** A diagnosis says `false` and no context, a Wi-Fi change `true` and what it changes. */
const context = z.enum(['', 'changePass', 'changeName']);
function checkContext(isChange: boolean, named: string) {
  if (isChange !== (named !== ''))
    refuse('body.context: named by a Wi-Fi change, and by nothing else');
}

const blocks = { billet: 'slip', creditcard: 'card', dacc: 'dacc' };
function financialBlockOf(account: Account, now: Date) {
  const overdue = account.bills.find((bill) => daysLate(bill, now) > 0);
  return overdue && !isUnlocked(account, now) ? blocks[overdue.means] : '';
}

const starts = (
  step: (typeof stepNames)[number],
  field: string,
  body: z.ZodType<{ cdContrato: string }>,
) =>
  forCustomer({
    body,
    answer(call) {
      startAction(call.world, accountNamed(call.customer, call.body), step);
      return { [field]: '0000' };
    },
  });

export const diagnostics = {
  'POST /customer-care/fixora/hasopenserviceorder': forCustomer({
    body: ofContract,
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      return {
        openOs: account.requests.some(
          ({ requestTheme, status, steps }) =>
            requestTheme === 'Reparo' &&
            status !== 'Concluído' &&
            steps?.at(-1)?.status !== 'Agendamento desmarcado',
        ),
        protocol: world.protocol(),
        timers: {
          regionFail: WAIT_SECONDS,
          networkDiagnostic: WAIT_SECONDS,
          signalOptm: WAIT_SECONDS,
          autoReboot: WAIT_SECONDS,
          changePassword: WAIT_SECONDS,
        },
        financialBlock: financialBlockOf(account, world.now()),
      };
    },
  }),

  'POST /customer-care/fixora/regionfail': starts(
    'DiagnosticarVulto',
    'start_async_service_status',
    ofContract,
  ),
  'POST /customer-care/fixora/netdiagnosis': starts(
    'VerificarRede',
    'start_async_service_status',
    ofDiagnosis,
  ),
  'POST /customer-care/fixora/wifiOptimization': starts(
    'OtimizarSinal',
    'start_wifi_optm_status',
    ofDiagnosis,
  ),
  'POST /customer-care/fixora/modemreboot': starts(
    'RebootAutomatico',
    'startModemRebootStatus',
    ofDiagnosis,
  ),

  'POST /customer-care/fixora/fixorastatus': forCustomer({
    body: ofContract.extend({
      stepName: z.enum(stepNames),
      checkNetworkProtocol: z.boolean(),
      context,
    }),
    answer({ world, customer, body }) {
      checkContext(body.checkNetworkProtocol, body.context);
      return pollAction(world, accountNamed(customer, body), body.stepName);
    },
  }),

  'POST /customer-care/fixora/wificonnecteddevices': forCustomer({
    body: ofContract.extend({ verificarNomeRede: z.boolean(), context }),
    answer({ customer, body }) {
      checkContext(body.verificarNomeRede, body.context);
      return { status: '0000', networks: accountNamed(customer, body).networks };
    },
  }),
} satisfies Endpoints;
