import { pathPattern } from './paths';

/** What a route does for a test, instead of its normal work or in addition to it. */
export interface Force {
  status?: number;
  body?: unknown;
  refusal?: { error: string; type?: string };
  delay?: number; // milliseconds before the route does its work
  lateBy?: number; // milliseconds between its work and its answer
  drop?: boolean; // break the connection instead of answering
  played?: boolean; // do the normal work, and change only the answer
  times?: number; // without it, until it is cleared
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

  /** The newest rule that fits. Each use counts towards its `times`. */
  take(method: string, path: string): Force | undefined {
    const rule = this.rules.find((each) => [method, '*'].includes(each.method) && each.matches(path));
    if (rule?.times !== undefined) {
      rule.times -= 1;
      if (rule.times <= 0) this.rules = this.rules.filter((each) => each !== rule);
    }
    return rule;
  }
}
