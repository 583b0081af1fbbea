const path = require('node:path');

// An imported picture or sound becomes its file's name, so that a test can tell which one was chosen.
module.exports = {
  process: (_source, file) => ({ code: `module.exports = ${JSON.stringify(path.basename(file))};` }),
};
