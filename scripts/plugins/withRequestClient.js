const { copyFileSync, mkdirSync } = require('node:fs');
const path = require('node:path');

const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const { change } = require('./changeLibrary');

const FOLDER = 'app/src/main/java/com/kovalo/requests';

const addClass = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, FOLDER);
      mkdirSync(folder, { recursive: true });
      copyFileSync(path.join(__dirname, 'RequestClient.java'), `${folder}/RequestClient.java`);
      return project;
    },
  ]);

const START = 'loadReactNative(this)';

const useClient = (source) =>
  change(source, {
    file: 'MainApplication',
    text: START,
    by: `com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.kovalo.requests.RequestClient(this)
    )
    ${START}`,
  });

/**
 * When the line breaks after a change has reached the platform, React Native's own client sends it again
 * by itself: a message would be stored twice. Nor does that client notice a dead HTTP/2 connection, as
 * after a change of networks, and all requests would wait on it in vain for minutes.
 */
module.exports = (config) =>
  withMainApplication(addClass(config), ({ modResults, ...rest }) => ({
    ...rest,
    modResults: { ...modResults, contents: useClient(modResults.contents) },
  }));
module.exports.useClient = useClient;
