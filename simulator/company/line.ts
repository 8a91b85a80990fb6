import type { FixoraStatus, FixoraStatusCode } from '../../src/core/store/records.ts';
import type { World } from '../world.ts';
import type { Account } from './model.ts';

/** How long the app is told to wait for an action: long enough to watch, short enough to sit through. */
export const WAIT_SECONDS = 10;

export const stepNames = [
  'DiagnosticarVulto',
  'VerificarRede',
  'OtimizarSinal',
  'RebootAutomatico',
  'AlterarSenha',
  'verificarnomerede',
  'trocarnomerede',
] as const;
type StepName = (typeof stepNames)[number];

/** What the polls of an action say in turn; the last goes on being said. */
type Reports = (FixoraStatus | FixoraStatusCode)[];

const technician = (vt_status: FixoraStatusCode, eligibleForRepair: boolean): Reports => [
  { vt_status, eligibleForRepair, vt_detail: 'GPON16' },
];

/** What can be the matter with a line. A step that is not named succeeds at its first poll. */
export const conditions = {
  lineIsSound: {},
  regionHasAnOutage: { DiagnosticarVulto: ['0002'] },
  aServiceIsDown: { DiagnosticarVulto: [{ vt_status: '0007', vt_channels: ['WhatsApp'] }] },
  severalServicesAreDown: {
    DiagnosticarVulto: [{ vt_status: '0007', vt_channels: ['WhatsApp', 'Instagram', 'Facebook'] }],
  },
  optimisationCuresTheLine: { OtimizarSinal: ['1000', '0000'] },
  rebootCuresTheLine: { OtimizarSinal: ['0003'] },
  lineNeedsAManualReboot: { OtimizarSinal: ['0003'], RebootAutomatico: ['0003'] },
  modemDoesNotAnswer: { VerificarRede: ['0004'] },
  lineNeedsATechnician: { VerificarRede: technician('0006', true) },
  lineNeedsATechnicianButIsNotEligible: { VerificarRede: technician('0005', false) },
  lineNeedsASpecialist: { VerificarRede: ['9998'] },
} satisfies Record<string, Partial<Record<StepName, Reports>>>;
export type Condition = keyof typeof conditions;

type Action = {
  /** In place of what follows from the condition of the line. */
  reports?: Reports;
  /** Is told the first report that is not "still running". */
  onEnd?: (report: FixoraStatus) => void;
};
type Lines = { condition: Condition; actions: Map<string, Action & { polls: number }> };

const worlds = new WeakMap<World, Lines>();

/** All lines of a world share one condition, so that it can be picked before anybody signs in. */
export function linesOf(world: World) {
  const lines: Lines = worlds.get(world) ?? { condition: 'lineIsSound', actions: new Map() };
  worlds.set(world, lines);
  return lines;
}

/** Begins what the polls for `step` will report. */
export function startAction(world: World, { gpon }: Account, step: StepName, action: Action = {}) {
  linesOf(world).actions.set(`${gpon} ${step}`, { ...action, polls: 0 });
}

/** The answer to one poll; an error for an action that nobody has started. */
export function pollAction(world: World, { gpon }: Account, step: StepName): FixoraStatus {
  const { condition, actions } = linesOf(world);
  const action = actions.get(`${gpon} ${step}`);
  if (!action) return { vt_status: '9999' };
  const ofLine: Partial<Record<StepName, Reports>> = conditions[condition];
  const reports = action.reports ?? ofLine[step] ?? [];
  const next = reports[action.polls++] ?? reports.at(-1) ?? '0000';
  const report = typeof next === 'object' ? next : { vt_status: next };
  if (String(report.vt_status) !== '1000') {
    action.onEnd?.(report);
    action.onEnd = undefined;
  }
  return report;
}
