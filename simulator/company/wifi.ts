import type { WifiNetwork } from '../../src/core/store/records.ts';
import type { World } from '../world.ts';
import { startAction } from './line.ts';
import type { Account } from './model.ts';

export const wifiConditions = [
  'wifiChangesWork',
  'networkCheckFails',
  'everyWifiChangeFails',
  'lastOfSeveralNetworksFails',
] as const;
export type WifiCondition = (typeof wifiConditions)[number];

const conditions = new WeakMap<World, WifiCondition>();
export const wifiConditionOf = (world: World) => conditions.get(world) ?? 'wifiChangesWork';
export const setWifiCondition = (world: World, condition: WifiCondition) =>
  void conditions.set(world, condition);

const failsUnder = (world: World, condition: WifiCondition) =>
  wifiConditionOf(world) === condition ? '9999' : '0000';

export const checkNetwork = (world: World, account: Account) =>
  startAction(world, account, 'verificarnomerede', {
    reports: [failsUnder(world, 'networkCheckFails')],
  });

/** The company keeps no password. */
export function changePasswords(world: World, account: Account, networks: WifiNetwork[]) {
  const isPartial = networks.length > 1 && wifiConditionOf(world) === 'lastOfSeveralNetworksFails';
  const partial = {
    vt_status: '9998',
    vt_detail: `Falha na troca: ${networks.at(-1)?.wifiIndex}`,
  } as const;
  startAction(world, account, 'AlterarSenha', {
    reports: [isPartial ? partial : failsUnder(world, 'everyWifiChangeFails')],
  });
}

/** The network has its new name once a poll has said so. */
export const changeName = (world: World, account: Account, network: WifiNetwork, ssid: string) =>
  startAction(world, account, 'trocarnomerede', {
    reports: [failsUnder(world, 'everyWifiChangeFails')],
    onEnd({ vt_status }) {
      if (vt_status !== '0000') return;
      network.ssid = ssid;
      account.hasChanged = true;
    },
  });
