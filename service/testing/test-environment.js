const { TestEnvironment } = require('jest-environment-node');

/** The app's test set-up replaces `fetch` by one that never answers; tests that call the service need the real one. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeFetch = fetch;
    this.global.NodeAbortController = AbortController;
  }
};
