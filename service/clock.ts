/** The service's own time: tests move it over midnight, over a week, past the end of a token. */
export class Clock {
  private ahead = 0;

  now = () => Date.now() + this.ahead;

  advance(ms: number) {
    this.ahead += ms;
  }

  reset() {
    this.ahead = 0;
  }
}
