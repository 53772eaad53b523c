import { router, signedInProcedure } from "../trpc";

export const messagesProcedures = router({
  totalUnread: signedInProcedure.query(
    ({ ctx: { service, account } }) =>
      service.store.records.messages.filter(({ recipientId, isRead }) => recipientId === account.id && !isRead).length,
  ),
});
