/** Draws with several workers at a low priority, so that the machine stays usable. */
import { fork } from 'node:child_process';
import { availableParallelism, setPriority } from 'node:os';
import { join } from 'node:path';
import { list, type Row } from './list';

interface Done {
  name: string;
  error?: string;
}

export const drawAll = (rows: readonly Row[], done: (row: Row) => void) => {
  const waiting = [...rows];
  let count = 0;
  const hand = (): Promise<string[]> =>
    new Promise((finish) => {
      const worker = fork(join(__dirname, 'worker.ts'));
      if (worker.pid) setPriority(worker.pid, 10);
      const failed: string[] = [];
      let at: Row | undefined;
      let begun = 0;
      const next = () => {
        at = waiting.shift();
        begun = Date.now();
        if (at) worker.send(at.name);
        else worker.disconnect();
      };
      worker.on('message', ({ name, error }: Done) => {
        const seconds = ((Date.now() - begun) / 1000).toFixed(1);
        console.log(`${String(++count).padStart(4)}/${rows.length}  ${name}  ${error ?? `${seconds} s`}`);
        if (error) failed.push(name);
        else done(list.get(name)!);
        next();
      });
      worker.on('exit', () => {
        // A crash of the renderer ends the worker too.
        if (!at) return finish(failed);
        console.log(`${at.name} ended its worker`);
        const rest = waiting.length ? hand() : [];
        void Promise.resolve(rest).then((more) => finish([...failed, at!.name, ...more]));
      });
      next();
    });
  return Promise.all(Array.from({ length: Math.min(3, availableParallelism(), rows.length) }, hand)).then((all) =>
    all.flat(),
  );
};
