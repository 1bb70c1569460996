module.exports = () => Promise.all(globalThis.sandboxes.map((sandbox) => sandbox.close()));
