const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const rootComponent = 'movenza';

/** The hosts start the component named "main"; ours has a name of its own. */
const rename = (source, text) => {
  if (source.split(text).length !== 2) throw new Error(`The native template no longer holds ${text} exactly once.`);
  return source.replace(text, text.replace('main', rootComponent));
};

module.exports = config => {
  config = withMainActivity(config, host => {
    host.modResults.contents = rename(host.modResults.contents, 'getMainComponentName(): String = "main"');
    return host;
  });
  return withAppDelegate(config, host => {
    host.modResults.contents = rename(host.modResults.contents, 'withModuleName: "main"');
    return host;
  });
};
