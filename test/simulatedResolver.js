const path = require('node:path');
const resolve = require('./resolver');

const PLATFORM = path.resolve(__dirname, '../src/platform');

// Takes the simulated side of each platform facility. One that draws (a .tsx file) needs the DOM, so keeps its phone side.
module.exports = (request, options) => {
  const file = resolve(request, options);
  // Android's text would put unseen direction marks into what the tests look for.
  if (file.startsWith(path.join(PLATFORM, 'text'))) return file.replace('.android.', '.');
  return file.startsWith(PLATFORM) ? file.replace(/\.(native|android|ios)\.ts$/, '.ts') : file;
};
