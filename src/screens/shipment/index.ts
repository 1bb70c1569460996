export { shipmentOfOrder, shipmentOfSale } from './form/shipment';
export { UpdateOrderStatusModal } from './form/UpdateOrderStatusModal';
export { savedParcel } from './parcel';
export { TrackingDetails } from './TrackingDetails';
export { useTracking } from './useTracking';
