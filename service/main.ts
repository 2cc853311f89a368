/**
 * The local service: a stand-in for everything that the app talks to. It keeps its state in one file; stop it
 * and delete `.data/` to begin afresh.
 *
 * - `areas/`: what the backend answers, one file for each subject. A new endpoint is one `answer(...)` there.
 * - `records/`: what is remembered, as plain records in tables (`state.ts`); hearts are in `rules/ledger.ts`.
 * - `sign-in/`: accounts and sessions, in the form of the hosted sign-in; people to sign in as without a password.
 * - `sample/`: characters, creators and pictures; `writer.ts` says everything that a character says.
 * - `testing/`: how tests prepare and watch it, only with TEST_DOOR=1.
 *
 * Settings: HOST (127.0.0.1; 0.0.0.0 lets a phone in, and everybody else on the network),
 * PORT (4100), DATA_FILE (empty: nothing is kept), STATIC_DIR (an exported browser build to serve as well),
 * TEST_DOOR, TEST_ACCOUNTS (0: no sign-in without a password), FAKE_STORE (1: the browser build can buy without money),
 * AD_CLAIM_KEY (the key with which the app claims the hearts of an advertisement),
 * REVIEW_MS (60000: the time after which a submission to a task or an event is approved).
 */
import { isLoopback } from './http/origins';
import { startService } from './service';

const say = (line: string) => void process.stdout.write(`${line}\n`);

const OPEN =
  ' - open to the network: whoever reaches this machine can use the sample accounts and their chats';

async function main() {
  const host = process.env.HOST || '127.0.0.1';
  const service = await startService({
    host,
    port: Number(process.env.PORT || 4100),
    dataFile: process.env.DATA_FILE ?? '.data/service.json',
    staticDir: process.env.STATIC_DIR ?? '',
    testDoor: process.env.TEST_DOOR === '1',
    testAccounts: process.env.TEST_ACCOUNTS !== '0',
    fakeStore: process.env.FAKE_STORE === '1',
    say,
  });
  say(`Kivotalk service on ${service.url}${isLoopback(host) ? '' : OPEN}`);
  const stop = () => void service.close().then(() => process.exit());
  // Not `once`: a second Ctrl-C would kill it in the middle of saving.
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  // The test runner that started it is gone.
  process.once('disconnect', stop);
}

main().catch((problem: Error) => {
  say(`The service did not start: ${problem.message}`);
  process.exitCode = 1;
});
