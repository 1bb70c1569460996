import { ApiCall, rowsOf, type Id } from '@/core/api';

/** An order as the server has it by now; nothing when nobody can tell. */
export const fetchOrder = async (orderId: Id) => rowsOf(await ApiCall.getOrderDetails(orderId))?.[0];
