import type { ChatMessage, OrderDetails, OrderSummary } from '../../../src/core/records';

/** One order with all that the marketplace knows of it; lists and details show parts of it. */
export interface Order
  extends OrderDetails, Pick<OrderSummary, 'user_profile' | 'applying_grant' | 'product_tour'> {
  seller_id: number;
  /** Answers that the seller gave about business done elsewhere. */
  counter_otp_data?: object[];
  is_cs_message_read?: 0 | 1;
  /** The membership that the seller earns by completing it. */
  earns?: 'gold' | 'silver';
}

export interface Message extends ChatMessage {
  order_id: number;
}
