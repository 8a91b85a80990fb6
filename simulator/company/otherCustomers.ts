import { billet, card, type Line } from './build.ts';
import { customer } from './person.ts';
import { requestsOfEveryKind } from './requestsOfEveryKind.ts';

const unknownProduct = {
  gpon: 'GP0000000099',
  description: 'Zelto Fibra 300 Mega',
  addressFull: 'Rua da Serra, 8 - Campinas - SP',
  knownStatus: false,
};

/** New to the company, with products that the app does not manage, or with a history. */
export const otherCustomers = {
  bruno: {
    about: 'still being installed',
    create: ({ account }) =>
      customer({
        name: 'Bruno Costa Reis',
        cpf: '555888222',
        accounts: [
          account({
            id: 11,
            method: card,
            age: 0,
            due: 30,
            bills: 0,
            plan: { isActive: false, isProvisioning: true },
            isProvisioning: true,
            changePlanEligibility: false,
            networks: [],
          }),
        ],
      }),
  },

  vazio: {
    about: 'no contract at all',
    create: () => customer({ name: 'Vera Zion Araújo', cpf: '666999333' }),
  },

  rita: {
    about: 'legacy products only',
    create: () =>
      customer({ name: 'Rita Barros Melo', cpf: '777111444', hasFibre: false, hasLegacy: true }),
  },

  oficina: {
    about: 'business; legacy products only',
    create: () =>
      customer({
        name: 'Otávio Lins Prado',
        cpf: '777111555',
        company: { name: 'Oficina Lins Ltda', cnpj: '876543210001' },
        hasFibre: false,
        hasLegacy: true,
      }),
  },

  davi: {
    about: 'one product, of unknown status',
    create: () =>
      customer({ name: 'Davi Moraes Pinto', cpf: '888222555', otherProducts: [unknownProduct] }),
  },

  sofia: {
    about: 'known and unknown products beside legacy ones',
    create: ({ account }) =>
      customer({
        name: 'Sofia Ramos Dias',
        cpf: '999333666',
        accounts: [account({ id: 12, method: card })],
        otherProducts: [unknownProduct],
        hasLegacy: true,
      }),
  },

  nina: {
    about: 'joined 10 days ago: trial period, free first month, no bill yet, billet',
    create: ({ account }) =>
      customer({
        name: 'Nina Castro Luz',
        cpf: '123123123',
        accounts: [
          account({
            id: 13,
            method: billet,
            age: 10,
            due: 25,
            bills: 0,
            newDueDates: true,
            notice: 'isFree',
          }),
        ],
      }),
  },

  tiago: {
    about: '"Vantel"; booked repair visit; a request of every kind and age; change of address open',
    create: ({ account, vantel, now }) =>
      customer({
        name: 'Tiago Freitas Gomes',
        cpf: '234234234',
        accounts: [
          account({
            id: 14,
            method: card,
            products: [vantel],
            orders: [{ kind: 'address', number: 'ORD-000014', isProcessing: true }],
            requests: requestsOfEveryKind(now),
          }),
        ],
        analysis: { analysisResult: 'IN_PROGRESS', receivedDate: now.toISOString() },
      }),
  },
} satisfies Record<string, Line>;
