/*
 * Checks that an Android bundle is refused while a required setting is absent. The Expo command
 * line runs in a child process for each pair of settings and command, and has to exit with 1 and
 * name the variable on stderr.
 */
import { spawnSync } from 'node:child_process';

import { expect, test } from '@playwright/test';

/**
 * The second case supplies what the first lacks, so that the next missing variable is the one
 * reported.
 */
const cases = [
  [{}, 'EXPO_PUBLIC_ENV'],
  [{ EXPO_PUBLIC_ENV: 'prod' }, 'EXPO_PUBLIC_SCRAMBLE_KEY'],
] as const;
// The second is the command that Gradle and Xcode run.
const commands = [
  'export -p android --output-dir dist/refused',
  'export:embed --platform android --dev false --entry-file index.ts --bundle-output dist/refused.js',
];

for (const [settings, missing] of cases) {
  test(`a release without ${missing} does not build`, () => {
    test.setTimeout(120_000);
    // Built from nothing but these entries, so that a variable set in the surrounding shell cannot
    // fill the gap under test.
    const env = { PATH: process.env.PATH, EXPO_OFFLINE: '1', ...settings } as never;
    for (const command of commands) {
      const cli = ['node_modules/expo/bin/cli', ...command.split(' ')];
      const { status, stderr } = spawnSync(process.execPath, cli, { env, encoding: 'utf8' });
      expect(stderr).toContain(missing);
      expect(status).toBe(1);
    }
  });
}
