import { startSandbox } from './start';

export { startSandbox, type Sandbox, type SandboxOptions } from './start';

/**
 * A game server for development and tests, all in memory. Its settings:
 * PORT: the first port to try. SANDBOX_SEED: another number creates another world. SANDBOX_STATIC: a web build to serve.
 * SANDBOX_API_KEY: the only API key to accept. SANDBOX_CONTROLS=1: opens the controls for tests on the next port.
 */
async function run(): Promise<void> {
  const { PORT, SANDBOX_API_KEY, SANDBOX_CONTROLS, SANDBOX_STATIC, SANDBOX_SEED } = process.env;
  const sandbox = await startSandbox({
    port: Number(PORT ?? 4100),
    apiKey: SANDBOX_API_KEY,
    controls: SANDBOX_CONTROLS === '1',
    static: SANDBOX_STATIC,
    seed: Number(SANDBOX_SEED ?? 1),
  });
  if (sandbox.controlsPort) console.log(`sandbox controls on http://127.0.0.1:${sandbox.controlsPort}`);
  console.log(`sandbox ready on ${sandbox.url}`);
  const end = () => void sandbox.close().then(() => process.exit(0));
  process.once('SIGINT', end);
  process.once('SIGTERM', end);
}

if (require.main === module) void run();
