const { existsSync } = require('node:fs');
const resolve = require('./librariesResolver');

/** A test has no phone: the platform's modules give way to their stand-ins for the browser. */
module.exports = (path, options) => {
  const found = resolve(path, options);
  const standIn = found.replace(/(\/src\/platform\/\w+)\.ts$/, '$1.web.ts');
  return existsSync(standIn) ? standIn : found;
};
