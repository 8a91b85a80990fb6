import type { InventoryProduct } from '../../src/core/store/records.ts';
import { account, addon, customer, network, request } from './build.ts';
import { addDays } from './dates.ts';
import type { Customer } from './model.ts';
import { requestsOfEveryKind } from './requestsOfEveryKind.ts';

const billet = { paymentType: 'billet' } as const;
const card = { paymentType: 'creditcard', cardFlag: 'Visa', creditcard: '4321' } as const;
const debit = {
  paymentType: 'dacc',
  bankName: 'Banco do Brasil',
  bankCode: '001',
  branch: '1234',
  account: '56789',
  digit: '0',
} as const;
const bankRequest = { bankName: 'Caixa', agency: '0123', account: '00123456789', digit: '4' };

const vantel = (now: Date) => addon(now, 'Vantel', 'svod', 'vantel', 29.9);

const unknownProduct = (id: number): InventoryProduct => ({
  gpon: `GP${String(id).padStart(10, '0')}`,
  description: 'Zelto Fibra 300 Mega',
  addressFull: 'Rua da Serra, 8 - Campinas - SP',
  knownStatus: false,
});

/** Everybody who can sign in; the line says what is special about each. */
export const customers = {
  ana: {
    about:
      'private; "Casa": card, paid up, loyalty period, eight products; "Praia": billet due today',
    create: (now) =>
      customer(
        { name: 'Ana Souza Lima', cpf: '529982247' },
        {
          accounts: [
            account(
              now,
              {
                id: 1,
                title: 'Casa',
                address: 'Rua das Flores, 100 - São Paulo - SP',
                method: { ...card, isHub: true },
                age: 200,
                plan: {
                  grace: 'Fidelização Anual',
                  isFreeCancellationPeriod: false,
                  cancellationFine: 'R$ 120,00',
                  modemReturnFine: 'R$ 250,00',
                },
              },
              {
                products: [
                  vantel(now),
                  addon(now, 'Zelto Segurança', 'sva próprio', 'internet', 9.9),
                  {
                    ...addon(now, 'Globoplay', 'svod', 'globo-play', 24.9),
                    isActive: false,
                    isSuspended: true,
                  },
                  {
                    ...addon(now, 'SulAmérica Telemedicina', 'SVA_NN_SAUDE', 'sulamerica', 19.9),
                    lifes: 3,
                  },
                  {
                    ...addon(now, 'Lidora', 'sva', 'lidora', 12.9),
                    isActive: false,
                    isInactive: true,
                    needsActivate: true,
                  },
                  {
                    ...addon(now, 'Quorvo', 'sva', 'quorvo', 14.9),
                    isActive: false,
                    isProvisioning: true,
                  },
                  {
                    ...addon(now, 'Pelmar', 'sva', 'pelmar', 7.9),
                    isActive: false,
                    isInactive: true,
                  },
                ],
                networks: [
                  network('1', 'ZELTO-4F2A', '2.4GHz', [
                    ['smartphone', 'Celular da Ana', 'Samsung'],
                    ['tv', 'TV da sala', 'LG'],
                  ]),
                  network('2', 'ZELTO-4F2A', '5GHz', [['laptop', 'Notebook', 'Dell']]),
                  network('3', 'Visitas', '2.4GHz'),
                ],
              },
            ),
            account(
              now,
              {
                id: 2,
                title: 'Praia',
                address: 'Avenida da Praia, 25 - Santos - SP',
                method: billet,
                mega: 300,
                fullPrice: 99.9,
                age: 40,
                due: 0,
                bills: 2,
                unpaid: 1,
                notice: 'oldWarning',
              },
              { keepsPaymentMethodBack: true },
            ),
          ],
        },
      ),
  },
  maria: {
    about: 'billet 16 days overdue and no longer valid, "Vantel"; no social login, only e-mail',
    create: (now) =>
      customer(
        {
          name: 'Maria Oliveira Santos',
          cpf: '111444777',
          hasSocialId: false,
          prefWhatsapp: false,
        },
        {
          accounts: [
            account(
              now,
              {
                id: 3,
                title: 'Casa',
                address: 'Rua do Sol, 31 - Rio de Janeiro - RJ',
                method: billet,
                due: -16,
                unpaid: 1,
                notice: 'oldWarning',
              },
              { products: [vantel(now)] },
            ),
          ],
          analysis: {
            analysisResult: 'REJECTED_OTHER',
            receivedDate: addDays(now, -3).toISOString(),
          },
        },
      ),
  },
  joao: {
    about:
      '"Novo Pré Pago", bank debit, open bill, up to date; no Wi-Fi networks; e-mail to change',
    create: (now) =>
      customer(
        { name: 'João Pereira Alves', cpf: '222555888' },
        {
          accounts: [
            account(
              now,
              {
                id: 4,
                title: 'Apartamento',
                address: 'Rua Sete, 70, AP 12 - Curitiba - PR',
                method: debit,
                due: 7,
                unpaid: 1,
                newDueDates: true,
                notice: 'warning',
              },
              { billingType: 'Novo Pré Pago', networks: [] },
            ),
          ],
          mailReturned: true,
          analysis: { analysisResult: 'APPROVED', receivedDate: addDays(now, -9).toISOString() },
        },
      ),
  },
  carla: {
    about:
      'five contracts: 60 bills with the fourth open; one for each bank-debit status; one being cancelled',
    create: (now) => {
      const home = account(now, {
        id: 5,
        title: 'Casa',
        address: 'Rua Longa, 60 - Belo Horizonte - MG',
        method: billet,
        bills: 60,
        age: 1900,
      });
      const fourth = home.bills[3];
      // Put off by agreement: it is the one bill still to be paid.
      if (fourth)
        Object.assign(fourth, {
          due: addDays(now, 5),
          paidOn: undefined,
          billet: { due: addDays(now, 5), issue: 2 },
        });
      const at = (id: number, title: string) => ({ id, title, address: `${title}, ${id} - SP` });
      return customer(
        { name: 'Carla Mendes Rocha', cpf: '333666999' },
        {
          accounts: [
            home,
            account(
              now,
              { ...at(6, 'Sítio'), method: debit },
              { statusDACC: { alertType: 'inProgressWithAuthorize', ...bankRequest } },
            ),
            account(
              now,
              { ...at(7, 'Loja'), method: card, due: -2, unpaid: 1, refused: 'for now' },
              { statusDACC: { alertType: 'requestedEmptyStatus', ...bankRequest } },
            ),
            account(
              now,
              { ...at(8, 'Oficina'), method: billet, newDueDates: true, notice: 'warning' },
              { statusDACC: { alertType: 'errorRefused', ...bankRequest } },
            ),
            account(
              now,
              { ...at(9, 'Escritório'), method: billet, notice: 'oldWarning' },
              {
                orders: [{ kind: 'cancellation', number: 'ORD-000009', isProcessing: true }],
                requests: [
                  request(now, 9, 4, {
                    requestTheme: 'Solicitação',
                    reason: 'Cancelamento',
                    status: 'Em andamento',
                  }),
                ],
              },
            ),
          ],
        },
      );
    },
  },
  padaria: {
    about: 'business; telephony; the new billet of a bill is still being made',
    create: (now) => {
      const shop = account(
        now,
        {
          id: 10,
          title: 'Padaria',
          address: 'Praça Central, 1 - Campinas - SP',
          method: billet,
          due: 2,
          unpaid: 1,
        },
        {
          products: [
            { ...addon(now, 'Zelto Fixo', 'voip', 'fixo', 39.9), number: '(19) 3232-1010' },
          ],
        },
      );
      const [bill] = shop.bills;
      if (bill) bill.isBilletBeingMade = true;
      return customer(
        {
          name: 'Roberto Sol Nunes',
          cpf: '444777111',
          company: { name: 'Padaria Sol Ltda', cnpj: '123456780001' },
        },
        { accounts: [shop], analysis: { analysisResult: 'REJECTED_FRAUD' } },
      );
    },
  },
  bruno: {
    about: 'still being installed',
    create: (now) =>
      customer(
        { name: 'Bruno Costa Reis', cpf: '555888222' },
        {
          accounts: [
            account(
              now,
              {
                id: 11,
                title: 'Casa',
                address: 'Rua Nova, 11 - Recife - PE',
                method: card,
                age: 0,
                due: 30,
                bills: 0,
                plan: { isActive: false, isProvisioning: true },
              },
              { isProvisioning: true, changePlanEligibility: false, networks: [] },
            ),
          ],
        },
      ),
  },
  vazio: {
    about: 'no contract at all',
    create: () => customer({ name: 'Vera Zion Araújo', cpf: '666999333' }),
  },
  rita: {
    about: 'legacy products only',
    create: () =>
      customer(
        { name: 'Rita Barros Melo', cpf: '777111444' },
        { hasFibre: false, hasLegacy: true },
      ),
  },
  davi: {
    about: 'one product, of unknown status',
    create: () =>
      customer(
        { name: 'Davi Moraes Pinto', cpf: '888222555' },
        { otherProducts: [unknownProduct(18)] },
      ),
  },
  sofia: {
    about: 'known and unknown products beside legacy ones',
    create: (now) =>
      customer(
        { name: 'Sofia Ramos Dias', cpf: '999333666' },
        {
          accounts: [
            account(now, {
              id: 12,
              title: 'Casa',
              address: 'Rua Velha, 12 - Porto Alegre - RS',
              method: card,
            }),
          ],
          otherProducts: [unknownProduct(19)],
          hasLegacy: true,
        },
      ),
  },
  nina: {
    about: 'joined 10 days ago: trial period, free first month, no bill yet, billet',
    create: (now) =>
      customer(
        { name: 'Nina Castro Luz', cpf: '123123123' },
        {
          accounts: [
            account(now, {
              id: 13,
              title: 'Casa',
              address: 'Rua Clara, 13 - Salvador - BA',
              method: billet,
              age: 10,
              due: 25,
              bills: 0,
              newDueDates: true,
              notice: 'isFree',
            }),
          ],
        },
      ),
  },
  tiago: {
    about: '"Vantel"; booked repair visit; a request of every kind and age; change of address open',
    create: (now) =>
      customer(
        { name: 'Tiago Freitas Gomes', cpf: '234234234' },
        {
          accounts: [
            account(
              now,
              {
                id: 14,
                title: 'Casa',
                address: 'Rua Torta, 14 - São Paulo - SP',
                method: card,
              },
              {
                products: [vantel(now)],
                orders: [{ kind: 'address', number: 'ORD-000014', isProcessing: true }],
                requests: requestsOfEveryKind(now),
              },
            ),
          ],
          analysis: { analysisResult: 'IN_PROGRESS', receivedDate: now.toISOString() },
        },
      ),
  },
  helena: {
    about: 'card charge refused for good, bill overdue, services reduced, "Vantel"',
    create: (now) =>
      customer(
        { name: 'Helena Duarte Paz', cpf: '345345345' },
        {
          accounts: [
            account(
              now,
              {
                id: 15,
                title: 'Casa',
                address: 'Rua Alta, 15 - Fortaleza - CE',
                method: card,
                due: -8,
                unpaid: 1,
                refused: 'for good',
              },
              { products: [vantel(now)], blockType: 'PARTIAL_BLOCK' },
            ),
          ],
        },
      ),
  },
  lucas: {
    about: 'bank-debit charge refused for good in two months, all services blocked, "Vantel"',
    create: (now) =>
      customer(
        { name: 'Lucas Teixeira Brito', cpf: '456456456' },
        {
          accounts: [
            account(
              now,
              {
                id: 16,
                title: 'Casa',
                address: 'Rua Baixa, 16 - Manaus - AM',
                method: debit,
                due: -20,
                unpaid: 1,
                refused: 'for good',
                refusedMonths: 2,
              },
              { products: [vantel(now)], blockType: 'TOTAL_BLOCK' },
            ),
          ],
        },
      ),
  },
  paulo: {
    about: '"Novo Pré Pago", billet overdue since yesterday',
    create: (now) =>
      customer(
        { name: 'Paulo Neves Cunha', cpf: '567567567' },
        {
          accounts: [
            account(
              now,
              {
                id: 17,
                title: 'Casa',
                address: 'Rua Estreita, 17 - Goiânia - GO',
                method: billet,
                due: -1,
                unpaid: 1,
                newDueDates: true,
                notice: 'warning',
              },
              { billingType: 'Novo Pré Pago' },
            ),
          ],
        },
      ),
  },
} satisfies Record<string, { about: string; create: (now: Date) => Customer }>;

export type CustomerName = keyof typeof customers;
export const customerNames = Object.keys(customers) as [CustomerName, ...CustomerName[]];
