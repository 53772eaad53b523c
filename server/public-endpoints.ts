import type { FastifyInstance } from "fastify";
import { openEndpoint } from "./endpoint";
import { POLICY_PAGES, policyPage } from "./policy-pages";
import { Refusal } from "./refusal";
import type { Service } from "./service";
import { forecast, forecastQuery } from "./weather";

/** What anyone may ask for, signed in or not. */
export function addPublicEndpoints(app: FastifyInstance, service: Service) {
  app.get("/api/public/config", async () => ({
    donateUrl: "https://example.org/donate",
    supportWhatsapp: service.controls.supportWhatsapp,
  }));

  app.get("/downloads/latest.json", async (request) => {
    const version = service.controls.release;
    if (!version) throw new Refusal(404, "There is no release.");
    return { version, apkUrl: `${request.protocol}://${request.host}/downloads/veltari-v${version}.apk` };
  });

  for (const name of POLICY_PAGES) {
    app.get(`/${name}`, async ({ query }, reply) => {
      const { lang } = query as { lang?: string };
      return reply.type("text/html; charset=utf-8").send(policyPage(name, lang === "nl" ? "nl" : "en"));
    });
  }

  openEndpoint("GET /v1/forecast", forecastQuery, ({ input }) => forecast(input, service.now()))(app, service);

  /** For the app's test whether it is online. */
  app.get("/generate_204", (_request, reply) => reply.code(204).send());
}
