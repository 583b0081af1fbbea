module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest has no `import()`, by which the screens are loaded.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
