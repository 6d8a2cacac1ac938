import { pathPattern } from './paths';

/** What a test wants a route to do instead of, or around, its usual work. */
export interface Force {
  status?: number;
  body?: unknown;
  refusal?: { error: string; type?: string };
  delay?: number; // milliseconds before the route does its work
  lateBy?: number; // milliseconds between the work and the answer
  drop?: boolean; // the connection breaks instead of an answer
  played?: boolean; // the route does its work all the same, only the answer is changed
  times?: number; // absent: until cleared
}

interface Rule extends Force {
  method: string;
  matches: (path: string) => boolean;
}

export class ForcedAnswers {
  private rules: Rule[] = [];

  add(method: string, path: string, force: Force): void {
    const pattern = path === '*' ? /^/ : pathPattern(path);
    this.rules.unshift({ ...force, method, matches: (sent) => pattern.test(sent) });
  }

  clear(): void {
    this.rules = [];
  }

  /** The newest rule that fits, counted down. */
  take(method: string, path: string): Force | undefined {
    const rule = this.rules.find((each) => [method, '*'].includes(each.method) && each.matches(path));
    if (rule?.times !== undefined) {
      rule.times -= 1;
      if (rule.times <= 0) this.rules = this.rules.filter((each) => each !== rule);
    }
    return rule;
  }
}
