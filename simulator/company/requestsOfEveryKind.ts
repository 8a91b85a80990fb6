import type { CustomerRequest } from '../../src/core/store/records.ts';
import { request } from './build.ts';
import { addDays } from './dates.ts';
import type { ServiceRequest } from './model.ts';

type Step = NonNullable<ServiceRequest['steps']>[number]['status'];

/** Each row is the way to one last status. */
const repairs: Step[][] = [
  ['Abertura da solicitação'],
  ['Abertura da solicitação', 'Agendamento confirmado'],
  ['Abertura da solicitação', 'Agendamento confirmado', 'Reagendamento confirmado'],
  ['Abertura da solicitação', 'Em andamento'],
  ['Abertura da solicitação', 'Agendamento confirmado', 'Agendamento desmarcado'],
  ['Abertura da solicitação', 'Agendamento confirmado', 'Concluído'],
];
const moves: Step[][] = [
  ['draft'],
  ['draft', 'in_progress'],
  ['draft', 'in_progress', 'pending_client'],
  ['draft', 'in_progress', 'tech_pending'],
  ['draft', 'in_progress', 'finished'],
  ['draft', 'in_progress', 'canceled'],
];
const others: CustomerRequest['reason'][] = [
  'Reparo Automático',
  'Atendimento',
  'Cadastro',
  'Cancelamento',
  'Planos e ofertas',
  'Contestação',
  'Contas e pagamentos',
  'Cobrança',
  'Serviços e produtos',
];
const ages = [10, 20, 40, 50, 80, 150, 300];
const ended = new Set<Step | undefined>(['Concluído', 'finished', 'canceled']);
const withVisit = new Set<Step>([
  'Agendamento confirmado',
  'Reagendamento confirmado',
  'in_progress',
]);

/** One request for each reason, and a repair and a change of address for each way it can stand. */
export function requestsOfEveryKind(now: Date): ServiceRequest[] {
  const stepsOf = (way: Step[], age: number) => {
    // A finished one had its visit on its last day.
    const visit = addDays(now, ended.has(way.at(-1)) ? way.length - 1 - age : 3);
    const at = (hour: number) =>
      new Date(visit.getFullYear(), visit.getMonth(), visit.getDate(), hour);
    return way.map((status, index) => ({
      status,
      at: new Date(addDays(now, index - age).getTime() + 9 * 3_600_000),
      visit: withVisit.has(status) ? ([at(8), at(12)] as [Date, Date]) : undefined,
    }));
  };

  const all = [
    ...repairs.map((way, index) =>
      request(now, 100 + index, 4 + index, {
        requestTheme: 'Reparo',
        reason: 'Reparo',
        status: ended.has(way.at(-1)) ? 'Concluído' : 'Em andamento',
        steps: stepsOf(way, 4 + index),
      }),
    ),
    ...moves.map((way, index) => {
      const isOver = ended.has(way.at(-1));
      return request(now, 200 + index, 5 + index, {
        requestTheme: isOver ? 'Mudança de Endereço' : 'Solicitação',
        reason: 'Mudança de Endereço',
        status: isOver ? 'Concluído' : 'Em andamento',
        steps: stepsOf(way, 5 + index),
      });
    }),
    request(now, 300, 1, { requestTheme: 'Reparo', reason: 'Reparo', status: 'Aberto' }),
    ...others.map((reason, index) => {
      const age = ages[index % ages.length] ?? 0;
      return request(now, 301 + index, age, {
        requestTheme: index % 2 === 0 ? 'Solicitação' : 'Reclamação',
        reason,
        subReason: 'Pedido feito pelo aplicativo',
        showSubReason: index === 0,
        description: index === 0 ? 'A internet cai todos os dias à noite.' : undefined,
        status: 'Concluído',
        steps:
          reason === 'Reparo Automático'
            ? stepsOf(['Abertura da solicitação', 'Em andamento', 'Concluído'], age)
            : undefined,
      });
    }),
  ];
  return all.toSorted((a, b) => b.opened.getTime() - a.opened.getTime());
}
