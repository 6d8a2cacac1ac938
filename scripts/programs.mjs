import { spawn, spawnSync } from 'node:child_process';

const onWindows = process.platform === 'win32';
const running = new Set();

const signal = (program, name) => {
  if (onWindows) return spawnSync('taskkill', ['/pid', program.pid, '/T', '/F']);
  try {
    process.kill(-program.pid, name);
  } catch {
    // It has already ended.
  }
};

/** Starts a program in a process group of its own, so that everything it starts can be ended together with it. */
export function start(name, args, { env, onText }) {
  const program = spawn(name, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: !onWindows,
  });
  running.add(program);
  for (const stream of [program.stdout, program.stderr]) stream.setEncoding('utf8').on('data', onText);
  program.ended = new Promise((resolve) =>
    program.on('close', (code) => {
      running.delete(program);
      resolve(code ?? 1);
    }),
  );
  return program;
}

/** Runs a program to its end. Returns whether it succeeded, and its output. */
export async function run(name, args, env) {
  let text = '';
  const code = await start(name, args, { env, onText: (more) => (text += more) }).ended;
  return { ok: code === 0, text };
}

export const node = (args, env) => run(process.execPath, args, env);

export const npm = (args, env) => {
  const { npm_execpath: path } = process.env;
  if (!path) throw new Error('Start this by "npm start" or "npm test".');
  return node([path, ...args], env);
};

const LONGEST_FAREWELL = 4000;

export async function endAll() {
  const all = [...running];
  all.forEach((program) => signal(program, 'SIGTERM'));
  const impatient = setTimeout(() => all.forEach((program) => signal(program, 'SIGKILL')), LONGEST_FAREWELL);
  await Promise.all(all.map(({ ended }) => ended));
  clearTimeout(impatient);
}

let ending = false;
export const isEnding = () => ending;

/** When this program is told to end, ends everything that it has started first. */
export function endWithUs(code) {
  const end = async () => {
    if (ending) return;
    ending = true;
    await endAll();
    process.exit(code);
  };
  for (const name of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(name, end);

  // npm does not always pass a signal on. When it has gone, this program ends too.
  const { ppid, env } = process;
  if (env.npm_execpath) setInterval(() => process.ppid !== ppid && end(), 500).unref();
}
