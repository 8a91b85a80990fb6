import { billet, card, debit, type Line, loyalty, network, request } from './build.ts';
import { addDays } from './dates.ts';
import { customer } from './person.ts';

const otherBank = { bankName: 'Caixa', agency: '0123', account: '00123456789', digit: '4' };

/** They differ in their contracts, their bills and how they pay them. */
export const payingCustomers = {
  ana: {
    about:
      'private; "Casa": card, paid up, loyalty period, eight products; "Praia": billet due today',
    create: ({ account, addon, vantel }) =>
      customer({
        name: 'Ana Souza Lima',
        cpf: '529982247',
        accounts: [
          account({
            id: 1,
            addressFull: 'Rua das Flores, 100 - São Paulo - SP',
            method: { ...card, isHub: true },
            age: 200,
            plan: loyalty,
            products: [
              vantel,
              addon('Zelto Segurança', 'sva próprio', 'internet', 9.9),
              addon('Globoplay', 'svod', 'globo-play', 24.9, {
                isActive: false,
                isSuspended: true,
              }),
              addon('SulAmérica Telemedicina', 'SVA_NN_SAUDE', 'sulamerica', 19.9, { lifes: 3 }),
              addon('Lidora', 'sva', 'lidora', 12.9, {
                isActive: false,
                isInactive: true,
                needsActivate: true,
              }),
              addon('Quorvo', 'sva', 'quorvo', 14.9, { isActive: false, isProvisioning: true }),
              addon('Pelmar', 'sva', 'pelmar', 7.9, { isActive: false, isInactive: true }),
            ],
            networks: [
              network('1', 'ZELTO-4F2A', '2.4GHz', [
                ['smartphone', 'Celular da Ana', 'Samsung'],
                ['tv', 'TV da sala', 'LG'],
              ]),
              network('2', 'ZELTO-4F2A', '5GHz', [['laptop', 'Notebook', 'Dell']]),
              network('3', 'Visitas', '2.4GHz'),
            ],
          }),
          account({
            id: 2,
            title: 'Praia',
            addressFull: 'Avenida da Praia, 25 - Santos - SP',
            method: billet,
            mega: 300,
            fullPrice: 99.9,
            age: 40,
            due: 0,
            bills: 2,
            unpaid: 1,
            notice: 'oldWarning',
            keepsPaymentMethodBack: true,
          }),
        ],
      }),
  },

  maria: {
    about: 'billet 16 days overdue and no longer valid, "Vantel"; no social login, only e-mail',
    create: ({ account, vantel, now }) =>
      customer({
        name: 'Maria Oliveira Santos',
        cpf: '111444777',
        user: { hasSocialId: false, prefWhatsapp: false },
        accounts: [
          account({
            id: 3,
            age: 200,
            plan: loyalty,
            method: billet,
            due: -16,
            unpaid: 1,
            notice: 'oldWarning',
            products: [vantel],
          }),
        ],
        analysis: {
          analysisResult: 'REJECTED_OTHER',
          receivedDate: addDays(now, -3).toISOString(),
        },
      }),
  },

  joao: {
    about:
      '"Novo Pré Pago", bank debit, open bill, up to date; no Wi-Fi networks; e-mail to change',
    create: ({ account, now }) =>
      customer({
        name: 'João Pereira Alves',
        cpf: '222555888',
        accounts: [
          account({
            id: 4,
            method: debit,
            billingType: 'Novo Pré Pago',
            due: 7,
            unpaid: 1,
            newDueDates: true,
            notice: 'warning',
            networks: [],
          }),
        ],
        mailReturned: true,
        analysis: { analysisResult: 'APPROVED', receivedDate: addDays(now, -9).toISOString() },
      }),
  },

  carla: {
    about:
      'five contracts: 60 bills with the fourth open; one for each bank-debit status; one being cancelled',
    create({ account, now }) {
      const home = account({ id: 5, method: billet, bills: 60, age: 1900 });
      // One bill was put off by agreement: it is still to be paid, the later ones are not.
      const putOff = { due: addDays(now, 5), paidOn: undefined };
      Object.assign(home.bills[3] ?? {}, putOff, { billet: { due: putOff.due, issue: 2 } });
      return customer({
        name: 'Carla Mendes Rocha',
        cpf: '333666999',
        accounts: [
          home,
          account({
            id: 6,
            title: 'Sítio',
            method: debit,
            bills: 3,
            statusDACC: { alertType: 'inProgressWithAuthorize', ...otherBank },
          }),
          account({
            id: 7,
            title: 'Loja',
            method: card,
            due: -2,
            unpaid: 1,
            refused: 'for now',
            statusDACC: { alertType: 'requestedEmptyStatus', ...otherBank },
          }),
          account({
            id: 8,
            title: 'Oficina',
            method: billet,
            newDueDates: true,
            notice: 'warning',
            statusDACC: { alertType: 'errorRefused', ...otherBank },
          }),
          account({
            id: 9,
            title: 'Escritório',
            method: billet,
            notice: 'oldWarning',
            orders: [{ kind: 'cancellation', number: 'ORD-000009', isProcessing: true }],
            requests: [
              request(now, 9, 4, {
                requestTheme: 'Solicitação',
                reason: 'Cancelamento',
                status: 'Em andamento',
              }),
            ],
          }),
        ],
      });
    },
  },

  padaria: {
    about:
      'business; telephony, an add-on for three, an included one, a rental; the new billet of a bill is still being made',
    create({ account, addon }) {
      const shop = account({
        id: 10,
        title: 'Padaria',
        method: billet,
        due: 2,
        unpaid: 1,
        products: [
          addon('Zelto Fixo', 'voip', 'fixo', 39.9, { number: '(19) 3232-1010' }),
          addon('Zelto Ajuda', 'sva próprio', 'quorvo', 9.9, {
            isStandalone: true,
            peopleAttended: 3,
          }),
          addon('Lidora', 'sva', 'lidora', 12.9, {
            isEmbedded: true,
            extendsOf: 'Zelto Fibra 500 Mega',
          }),
          addon('Filme alugado', 'tvod', 'vantel', 14.9, { frequency: 'Avulsa' }),
        ],
      });
      Object.assign(shop.bills[0] ?? {}, { isBilletBeingMade: true });
      return customer({
        name: 'Roberto Sol Nunes',
        cpf: '444777111',
        company: { name: 'Padaria Sol Ltda', cnpj: '123456780001' },
        accounts: [shop],
        analysis: { analysisResult: 'REJECTED_FRAUD' },
      });
    },
  },

  helena: {
    about: 'card charge refused for good, bill overdue, services reduced, "Vantel"',
    create: ({ account, vantel }) =>
      customer({
        name: 'Helena Duarte Paz',
        cpf: '345345345',
        accounts: [
          account({
            id: 15,
            method: card,
            due: -8,
            unpaid: 1,
            refused: 'for good',
            products: [vantel],
            blockType: 'PARTIAL_BLOCK',
          }),
        ],
      }),
  },

  lucas: {
    about: 'bank-debit charge refused for good in two months, all services blocked, "Vantel"',
    create: ({ account, vantel }) =>
      customer({
        name: 'Lucas Teixeira Brito',
        cpf: '456456456',
        accounts: [
          account({
            id: 16,
            method: debit,
            due: -20,
            unpaid: 1,
            refused: 'for good',
            refusedMonths: 2,
            products: [vantel],
            blockType: 'TOTAL_BLOCK',
          }),
        ],
      }),
  },

  paulo: {
    about: '"Novo Pré Pago", billet overdue since yesterday',
    create: ({ account }) =>
      customer({
        name: 'Paulo Neves Cunha',
        cpf: '567567567',
        accounts: [
          account({
            id: 17,
            age: 200,
            plan: loyalty,
            method: billet,
            billingType: 'Novo Pré Pago',
            due: -1,
            unpaid: 1,
            newDueDates: true,
            notice: 'warning',
          }),
        ],
      }),
  },
} satisfies Record<string, Line>;
