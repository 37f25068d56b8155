import { spawnSync } from 'node:child_process';

/** Runs a command of this project's packages in the open; returns whether it went well. */
export function run(command: string): boolean {
  console.log(`\n> ${command}`);
  return spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;
}
