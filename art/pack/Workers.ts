/** The processes that pack. Each does many jobs, since loading the drawing code takes longer than a small bundle. */
import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import type { Packed } from './packed';
import { type Places, repository } from './places';

/** The renderer gives its memory back late, so a process that has grown beyond this gets no further job. */
const MOST_BYTES = 600e6;

export interface WorkerAnswer {
  packed: Packed;
  bytesInUse: number;
}

export class Workers {
  private readonly idle: ChildProcess[] = [];

  constructor(private readonly places: Places) {}

  /** A job that throws ends its process, whose error output then becomes the error's message. */
  pack(name: string): Promise<Packed> {
    const worker = this.idle.pop() ?? this.start();
    return new Promise((resolve, reject) => {
      let complaints = '';
      worker.stderr?.removeAllListeners('data').on('data', (text) => {
        complaints += text;
      });
      for (const event of ['error', 'close']) worker.removeAllListeners(event);
      worker.on('error', reject);
      worker.on('close', (code, signal) => reject(new Error(complaints.trim() || `It ended with ${signal ?? code}`)));
      worker.once('message', ({ packed, bytesInUse }: WorkerAnswer) => {
        process.stderr.write(complaints);
        if (bytesInUse < MOST_BYTES) this.idle.push(worker);
        else worker.disconnect();
        resolve(packed);
      });
      worker.send(name);
    });
  }

  close() {
    for (const worker of this.idle.splice(0)) if (worker.connected) worker.disconnect();
  }

  private start() {
    return fork(join(repository, 'art/pack/worker.ts'), [JSON.stringify(this.places)], {
      cwd: repository,
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'inherit', 'pipe', 'ipc'],
    });
  }
}
