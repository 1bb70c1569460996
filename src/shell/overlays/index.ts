export { AppUpdateModal } from './AppUpdateModal';
export { NoInternetView } from './NoInternetView';
export { NotificationAlertActionSheet } from './NotificationAlertActionSheet';
export { PermissionSettingsModal } from './PermissionSettingsModal';
