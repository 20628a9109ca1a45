import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';

export const isMicrophoneAllowed = async () => (await getRecordingPermissionsAsync()).granted;

/** Shows the system's question, unless the member has answered it for good. */
export const askForMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;
