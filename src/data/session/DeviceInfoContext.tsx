import { createContext, useContext, useState, type ReactNode } from 'react';

export type DeviceInfo = {
  /** The device's native push token; empty until push registration has set it. */
  deviceToken: string;
  deviceType: string;
};

type DeviceInfoContextValue = {
  deviceInfo: DeviceInfo;
  setDeviceInfo: (value: DeviceInfo) => void;
};

const DeviceInfoContext = createContext({} as DeviceInfoContextValue);

export const useDeviceInfoContext = () => useContext(DeviceInfoContext);

export function DeviceInfoProvider({ children }: { children: ReactNode }) {
  const [deviceInfo, setDeviceInfo] = useState<DeviceInfo>({ deviceToken: '', deviceType: '' });
  return <DeviceInfoContext value={{ deviceInfo, setDeviceInfo }}>{children}</DeviceInfoContext>;
}
