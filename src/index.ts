// The settings are known when the app is bundled, so only the chosen entry is part of the bundle.
if (process.env.EXPO_PUBLIC_KIT) {
  require('./kit/index');
} else if (process.env.EXPO_PUBLIC_EMPTY_APP) {
  require('./emptyApp');
} else {
  require('./app/index');
}
