import { z } from "zod";
import { hasTrait } from "../../plain-service";
import { signedInProcedure } from "../../trpc";

const degrees = z.string().regex(/^-?\d+(\.\d+)?$/, "must be a decimal number");

export const phoneProcedures = {
  registerPushToken: signedInProcedure
    .input(z.object({ token: z.string().min(1) }))
    .mutation(({ ctx: { service, records, session }, input: { token } }) => {
      // A phone tells one account at a time: the one that signed in last. With its session the address goes too.
      const leaving = hasTrait(service, "effects") ? [] : records.sessions;
      for (const other of leaving) if (other.pushToken === token) other.pushToken = undefined;
      if (session) session.pushToken = token;
    }),

  updateMyLocation: signedInProcedure
    .input(z.object({ lat: degrees, lng: degrees, city: z.string() }))
    .mutation(({ ctx: { account }, input }) => {
      account.place = input;
    }),
};
