export type DeviceAppState = 'active' | 'inactive' | 'background';
