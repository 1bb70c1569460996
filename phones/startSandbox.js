const { require: requireTs } = require('tsx/cjs/api');

/** Each phone has a marketplace of its own, so that they can be tried side by side. */
module.exports = async () => {
  const { onFreePort } = requireTs('../sandbox/onFreePort.ts', module.filename);
  globalThis.sandboxes = [];
  for (const platform of ['ios', 'android']) {
    // Nobody asks it for the browser's app, which may not be built.
    const sandbox = await onFreePort(4600, module.path);
    globalThis.sandboxes.push(sandbox);
    process.env[`SANDBOX_${platform}`] = sandbox.url;
  }
};
