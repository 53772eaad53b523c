import { signedInProcedure } from "../../trpc";

export const procedures = {
  totalUnread: signedInProcedure.query(
    ({ ctx: { service, account } }) =>
      service.store.records.messages.filter(({ recipientId, isRead }) => recipientId === account.id && !isRead).length,
  ),
};
