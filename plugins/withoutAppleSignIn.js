const { withEntitlementsPlist } = require('expo/config-plugins');

/** Without a cloud nobody signs in with Apple, and only paid accounts there may sign apps that could. */
module.exports = config =>
  withEntitlementsPlist(config, host => {
    delete host.modResults['com.apple.developer.applesignin'];
    return host;
  });
