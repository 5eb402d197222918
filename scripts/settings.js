const { readFileSync } = require('fs');

/**
 * `.env.example` names every setting and holds the values for the local back end, in which
 * `${NAME}` stands for a setting above. Those of `own`, as of the environment, take their place.
 *
 * @param {Record<string, string | undefined>} own
 * @returns {Record<string, string>}
 */
exports.readSettings = (own = {}) => {
  /** @type {Record<string, string>} */
  const settings = {};
  const example = readFileSync(require.resolve('../.env.example'), 'utf8');
  for (const [, key, value] of example.matchAll(/^(\w+)=(.*)$/gm))
    settings[key] = own[key] ?? value.trim().replace(/\$\{(\w+)\}/g, (_, name) => settings[name]);
  return settings;
};
