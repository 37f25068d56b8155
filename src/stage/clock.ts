/** One clock for all that takes time: tweens and timers go by it, a ticker or a test steps it. */

type Ease = (t: number) => number;
const back = 1.7;
export const eases = {
  linear: t => t,
  backOut: t => 1 + (back + 1) * (t - 1) ** 3 + back * (t - 1) ** 2,
  backIn: t => (back + 1) * t ** 3 - back * t * t,
  sineOut: t => Math.sin((t * Math.PI) / 2),
  quadInOut: t => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  cubicOut: t => 1 - (1 - t) ** 3,
} satisfies Record<string, Ease>;
export type EaseName = keyof typeof eases;

export interface Timer {
  stop(): void;
}
/** One stretch of a tween: where its numbers go, in how many milliseconds; without "to" it waits. */
export interface Step {
  to?: Record<string, number>;
  ms: number;
  ease?: EaseName;
}
type Steps = readonly (Step | (() => void))[];

interface Job extends Timer {
  /** moves to the time; returns whether it is over */
  run(now: number): boolean;
}

export class Clock {
  now = 0;
  private jobs: Job[] = [];

  advance(ms: number): void {
    this.now += ms;
    for (const job of [...this.jobs]) if (this.jobs.includes(job) && job.run(this.now)) this.end(job);
  }

  after(ms: number, call: () => void): Timer {
    const due = this.now + ms;
    return this.start(now => {
      if (now < due - 0.001) return false;
      call();
      return true;
    });
  }

  /** Moves numbers of a target, step by step; functions between the steps are called on the way. A looped tween starts over from where it began. */
  tween<Target extends object>(target: Target, steps: Steps, { loop = false } = {}): Timer {
    const fields = target as Record<string, number>;
    let at = 0;
    let began = this.now;
    let from: Record<string, number> | undefined;
    const first: Record<string, number> = {};
    for (const step of steps) if (typeof step !== 'function') for (const field in step.to) first[field] ??= fields[field];
    const job = this.start(now => {
      for (;;) {
        if (at === steps.length) {
          if (!loop || !steps.some(step => typeof step !== 'function' && step.ms > 0)) return true;
          at = 0;
          Object.assign(fields, first);
        }
        const step = steps[at];
        if (typeof step === 'function') {
          at++;
          step();
          if (!this.jobs.includes(job)) return true;
          continue;
        }
        from ??= Object.fromEntries(Object.keys(step.to ?? {}).map(field => [field, fields[field]]));
        const part = step.ms ? Math.min(1, (now - began + 0.001) / step.ms) : 1;
        const eased = part === 1 ? 1 : eases[step.ease ?? 'linear'](part);
        for (const field in step.to) fields[field] = from[field] + (step.to[field] - from[field]) * eased;
        if (part < 1) return false;
        began += step.ms;
        from = undefined;
        at++;
      }
    });
    return job;
  }
  private start(run: (now: number) => boolean): Job {
    const job: Job = { run, stop: () => this.end(job) };
    this.jobs.push(job);
    return job;
  }
  private end(job: Job): void {
    this.jobs = this.jobs.filter(j => j !== job);
  }
}
