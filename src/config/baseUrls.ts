import { buildSettings } from '@/device/buildSettings/buildSettings';
import { runningUpdate } from '@/device/updates/updates';

const origin =
  runningUpdate.channel === 'qa' ? buildSettings.qaPlatformOrigin : buildSettings.platformOrigin;

/** Where the platform answers: chosen at start, so a running app never changes servers. */
const BaseUrls = {
  apiUrl: `${origin}/api/mobile`,
  socketHostPath: `${origin.replace(/^http/, 'ws')}/cable`,
  socketOrigin: origin,
};

export default BaseUrls;
