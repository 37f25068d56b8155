/** npm start: draws the pictures that are missing, serves the game and says where. `-- --host` lets phones of the same network in. */
import { parseArgs } from 'node:util';
import { createServer } from 'vite';
import { run } from './run.ts';

const { values, positionals } = parseArgs({ allowPositionals: true, options: { host: { type: 'boolean' }, port: { type: 'string' } } });
run('npm run --silent art');

const server = await createServer({ server: { host: values.host, port: Number(values.port ?? process.env.PORT) || 5173 }, clearScreen: false });
await server.listen();
const { local, network } = server.resolvedUrls!;
for (const home of [...local, ...network]) {
  if (positionals.length) console.log(`\n  ${home}${positionals[0]}`);
  else console.log(`\n  The game:             ${home}web.html\n  As the phone has it:  ${home}`);
}
