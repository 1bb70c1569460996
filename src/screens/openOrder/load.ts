import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { ApiCall, rowsOf, type Id } from '@/core/api';
import type { Found, Run } from '@/core/hooks';
import type { Offer, OrderDetails } from '@/core/records';
import { refreshPackages } from '@/core/refresh';
import { actions, getSeller, getState } from '@/core/store';
import { isOutsideMembership, mustSignAgreement } from '@/domain/orderAccess';
import { isSoldArtwork, usesOffers } from '@/domain/orderFacts';
import { StatusId } from '@/domain/orderStatus';
import { checkPayoutAccount, isPayoutAccountReady } from '@/domain/payoutAccount';
import { SubscriptionRole } from '@/domain/tiers';

import { paidOffers } from './payments';
import { savedShipment, scansOf, trackedNumber, type Sale, type Shipment } from './shipping';

/** What the server says about the open order. */
export interface Facts {
  order?: OrderDetails;
  /** Missing until the server has been asked: payments open an order that membership would close. */
  offers?: Offer[];
  sale?: Sale;
  shipment?: Shipment;
  /** The seller has already said why an order went quiet. */
  counterOTPOrderStatus?: boolean;
  mustSign?: boolean;
}

type Tell = (facts: Facts) => void;

/** The payment service may take its time. Its answer counts later, too, but the conversation is there. */
const PATIENCE = 3000;

const atMost = (time: number, task: Promise<unknown>) =>
  Promise.race([task, new Promise((passed) => setTimeout(passed, time))]);

/** Loads an order and all that decides what the seller may do with it. */
export async function loadOrder(orderId: Id, known: Facts, tell: Tell, { goesOn }: Run): Promise<Found> {
  const isSettled = known.order && isPayoutAccountReady(getState());
  const [orders] = await Promise.all([
    ApiCall.getOrderDetails(orderId).then(rowsOf),
    isSettled ? undefined : atMost(PATIENCE, checkPayoutAccount('/orders-inquiries')),
    ensurePackages(),
  ]);
  if (!goesOn()) return 'failed';
  const order = orders?.[0];
  if (!order) return 'failed';
  tell({ order });

  const found = (await fetchOffers(order)) ?? known.offers;
  if (!goesOn() || (!found && isOpenedByPayment(order))) return 'failed';
  const offers = found ?? [];
  tell({ offers });
  if (getState().planPurchasedFromWebview) actions.setPlanPurchasedFromWebview(false);

  void checkAgreement(order, offers).then((mustSign) => goesOn() && tell({ mustSign }));
  void fetchShipment(order).then((found) => goesOn() && tell(found));
  void fetchResponse(order).then((found) => goesOn() && tell(found));
  void updateOldInvoice(order, offers);
  return 'there';
}

/** A payment opens these to the seller, so nobody can tell whether they are open without knowing of any. */
const isOpenedByPayment = (order: OrderDetails) => isOutsideMembership(getSeller(), order, { paid: false });

/** What a package covers decides what a seller is offered whose membership holds the order back. */
async function ensurePackages() {
  const { sellerDetails, subscriptionDetails } = getState();
  const tier = sellerDetails[0]?.subscription_role;
  if (tier && tier !== SubscriptionRole.silver && !subscriptionDetails.length) await refreshPackages();
}

async function fetchOffers(order: OrderDetails) {
  const { order_id: id, created_date, has_old_invoice } = order;
  if (!usesOffers(created_date)) return rowsOf(await ApiCall.getInvoiceFromDashboardOrder(id));
  return rowsOf(await (has_old_invoice === 1 ? ApiCall.getOffersListV2(id) : ApiCall.getOffersListV3(id)));
}

const isUnpaidProject = (order: OrderDetails, offers: Offer[]) =>
  !isSoldArtwork(order) && paidOffers(offers).length === 0;

const checkAgreement = async (order: OrderDetails, offers: Offer[]) =>
  isUnpaidProject(order, offers) && mustSignAgreement(getSeller(), order);

async function fetchShipment(order: OrderDetails): Promise<Facts> {
  const sale = isSoldArtwork(order)
    ? (rowsOf(await ApiCall.getSoldProductDetails(order.sold_product_id!))?.[0] as Sale | undefined)
    : undefined;
  const trackingId = trackedNumber(isSoldArtwork(order) ? sale : savedShipment(order));
  if (!trackingId) return { sale, shipment: undefined };
  const reply = await ApiCall.getFedexTrackingDetails({ trackingNumber: trackingId });
  const trackingHistory = reply?.data?.success ? scansOf(reply.data.result) : [];
  return { sale, shipment: { trackingId, trackingHistory } };
}

/** Also after the seller has said more. */
export async function fetchResponse({ order_id, quite_otp, cs_status_date }: OrderDetails): Promise<Facts> {
  if (quite_otp !== 1 && !cs_status_date) return {};
  const responses = rowsOf(await ApiCall.counterOTPOrderDetail(order_id));
  return responses ? { counterOTPOrderStatus: responses.length > 0 } : {};
}

const OLD_INVOICES = '2023-07-13 00:00:00';
const COMPLETED: number[] = [StatusId.completedByAdmin, StatusId.completed];

/** Unpaid Australian invoices of that time name a bank account that no longer exists. */
async function updateOldInvoice(order: OrderDetails, offers: Offer[]) {
  const { order_id, created_date, invoice_updated, order_status } = order;
  const isOld = Boolean(created_date) && created_date! <= OLD_INVOICES && invoice_updated === 0;
  if (!isOld || COMPLETED.includes(order_status) || offers[0]?.currency !== 'AUD') return;
  if (!isUnpaidProject(order, offers)) return;
  await ApiCall.updateOldInvoicePdf({ order_id });
  const [sellerId, role] = sellerFacts();
  MixPanelTrack.updateOldInvoice(
    sellerId,
    getSeller()?.email,
    order_id,
    'AUDBankUpdate',
    '/orders-inquiries',
    role,
  );
}
