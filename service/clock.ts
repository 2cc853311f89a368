interface Task {
  due: number;
  run: () => void;
}

/** The service's own time: tests move it over midnight, over a week, past the end of a token. */
export class Clock {
  private ahead = 0;
  private tasks = new Set<Task>();
  private timer?: NodeJS.Timeout;

  now = () => Date.now() + this.ahead;

  /** Runs something later by this clock: a character that answers a post after a while. */
  after(ms: number, run: () => void) {
    this.tasks.add({ due: this.now() + ms, run });
    this.wake();
  }

  advance(ms: number) {
    this.ahead += ms;
    this.wake();
  }

  reset() {
    this.ahead = 0;
    this.tasks.clear();
    clearTimeout(this.timer);
  }

  private wake = () => {
    clearTimeout(this.timer);
    const due = [...this.tasks].filter((task) => task.due <= this.now()).sort((a, b) => a.due - b.due);
    for (const task of due) {
      this.tasks.delete(task);
      task.run();
    }
    if (!this.tasks.size) return;
    const next = Math.min(...[...this.tasks].map((task) => task.due));
    // A timer takes at most 24 days.
    this.timer = setTimeout(this.wake, Math.min(Math.max(next - this.now(), 0), 2 ** 31 - 1));
    this.timer.unref();
  };
}
