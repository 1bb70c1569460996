/** Adds a text to a generated file behind a place in it, once. */
module.exports = function add(source, place, text) {
  if (!source.includes(place)) throw new Error(`The generated project has no "${place}" now`);
  return source.includes(text) ? source : source.replace(place, () => place + text);
};
