import type { FastifyInstance } from "fastify";
import { openEndpoint } from "./endpoint";
import { Refusal } from "./refusal";
import type { Service } from "./service";
import { forecast, forecastQuery } from "./weather";

/** What anyone may ask for, signed in or not. */
export function addPublicEndpoints(app: FastifyInstance, service: Service) {
  app.get("/api/public/config", async () => ({
    donateUrl: "https://example.org/donate",
    // From the range that is kept free for films and examples.
    supportWhatsapp: "+44 7700 900123",
  }));

  app.get("/downloads/latest.json", async (request) => {
    const version = service.controls.release;
    if (!version) throw new Refusal(404, "There is no release.");
    return { version, apkUrl: `${request.protocol}://${request.host}/downloads/veltari-v${version}.apk` };
  });

  openEndpoint("GET /v1/forecast", forecastQuery, ({ input }) => forecast(input, service.now()))(app, service);

  /** For the app's test whether it is online. */
  app.get("/generate_204", (_request, reply) => reply.code(204).send());
}
