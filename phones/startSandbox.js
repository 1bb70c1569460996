const { require: requireTs } = require('tsx/cjs/api');

/** Each phone has a marketplace of its own, so that they can be tried side by side. */
module.exports = async () => {
  const { onFreePort } = requireTs('../sandbox/onFreePort.ts', module.filename);
  globalThis.sandboxes = [];
  for (const platform of ['ios', 'android']) {
    // Far from the other tests' ports, of which there are only a few. Nobody asks it for the browser's app.
    const port = 20_000 + 2 * Math.floor(Math.random() * 5000);
    const sandbox = await onFreePort(port, module.path);
    globalThis.sandboxes.push(sandbox);
    process.env[`SANDBOX_${platform}`] = sandbox.url;
  }
};
