// The advertising SDK fails in a build that has no account for it, so such a build goes without.
const { KOVALO_META_APP_ID, KOVALO_META_CLIENT_TOKEN } = process.env;
const hasAdvertising = Boolean(KOVALO_META_APP_ID && KOVALO_META_CLIENT_TOKEN);

module.exports = {
  dependencies: hasAdvertising
    ? {}
    : { 'react-native-fbsdk-next': { platforms: { android: null } } },
};
