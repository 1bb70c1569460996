import type { CommonServiceForSeller, SellerDetails } from '@/core/records';

import type { ListState } from './state';
import { getState } from './store';
import { useStore } from './useStore';

type Seller = SellerDetails | undefined;
type ServiceData = CommonServiceForSeller | undefined;

const whole = <Value>(value: Value) => value;
const sellerIn = ({ sellerDetails: [seller] }: ListState): Seller => seller;
const serviceDataIn = ({ commonServiceForSeller: data }: ListState): ServiceData =>
  Array.isArray(data) ? undefined : data;

/** The signed-in seller, or nothing until their record has been loaded. */
export const getSeller = () => sellerIn(getState());

/** `useSeller((seller) => seller?.currency)` draws again only when that changes; `useSeller()` at any change. */
export function useSeller(): Seller;
export function useSeller<Value>(select: (seller: Seller) => Value): Value;
export function useSeller(select: (seller: Seller) => unknown = whole) {
  return useStore((state) => select(sellerIn(state)));
}

/** What the server keeps beside the seller's record, or nothing until it has been loaded. */
export const getServiceData = () => serviceDataIn(getState());

export function useServiceData(): ServiceData;
export function useServiceData<Value>(select: (data: ServiceData) => Value): Value;
export function useServiceData(select: (data: ServiceData) => unknown = whole) {
  return useStore((state) => select(serviceDataIn(state)));
}
