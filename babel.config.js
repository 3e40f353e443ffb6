module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest runs modules as CommonJS, which has no `import()`.
    plugins: isTest ? ['@babel/transform-dynamic-import'] : [],
  };
};
