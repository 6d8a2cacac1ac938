import { startSandbox } from './start';

export { startSandbox, type Sandbox, type SandboxOptions } from './start';

async function run(): Promise<void> {
  const { PORT, SANDBOX_API_KEY, SANDBOX_CONTROLS, SANDBOX_STATIC, SANDBOX_SEED } = process.env;
  const sandbox = await startSandbox({
    port: Number(PORT ?? 4100),
    apiKey: SANDBOX_API_KEY,
    controls: SANDBOX_CONTROLS === '1',
    static: SANDBOX_STATIC,
    seed: Number(SANDBOX_SEED ?? 1),
  });
  console.log(`sandbox ready on ${sandbox.url}`);
  const end = () => void sandbox.close().then(() => process.exit(0));
  process.once('SIGINT', end);
  process.once('SIGTERM', end);
}

if (require.main === module) void run();
