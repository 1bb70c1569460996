/** How far an order has come, by the server's numbers. The labels are the server's too. */
export const StatusId = {
  new: 1,
  inConversation: 2,
  quoted: 3,
  won: 4,
  inactive: 5,
  completedByAdmin: 6,
  completed: 7,
  lost: 8,
} as const;

/** By the seller, or by the marketplace. */
export const isCompleted = (status: number | undefined) =>
  status === StatusId.completed || status === StatusId.completedByAdmin;
