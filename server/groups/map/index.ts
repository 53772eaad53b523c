/*
 * Serves what a map needs from the app's own server: the Leaflet files, drawn tiles and a small
 * geocoder that knows cities. Three endpoints register their routes on the app, and every reply
 * passes through letIn so that a page of another origin can read it. Path and query values go
 * through a zod schema first, which throws on bad input before anything is looked up or drawn. The
 * routes keep no state, so equal requests give equal answers.
 */
import { readFileSync } from "node:fs";
import type { FastifyReply } from "fastify";
import { z } from "zod";
import { isLanguage, tx } from "@/lib/i18n/tx";
import { formatPlace, nearestCity, suggestCities } from "@/lib/location/places";
import type { Endpoint } from "../../endpoint";
import type { Group } from "../../group";

// Stands in for the public services of the map. Its page comes from nowhere, and must be let in by name.
const letIn = (reply: FastifyReply) => reply.header("access-control-allow-origin", "*");

/**
 * Each name serves both as the end of the route and as the file in Leaflet's dist folder, so it
 * must match the package exactly. Files not listed get no route.
 */
const FILES = { "leaflet.js": "text/javascript", "leaflet.css": "text/css" };

const library: Endpoint = (app) => {
  for (const [name, type] of Object.entries(FILES)) {
    // Resolved while the routes are registered, so a missing package fails at the start and not at
    // the first request. The file itself is read anew for each request.
    const file = require.resolve(`leaflet/dist/${name}`);
    app.get(`/map/library/${name}`, (_request, reply) => letIn(reply).type(type).send(readFileSync(file)));
  }
};

/**
 * Path parts arrive as strings. Coercion turns "12" into 12, while "1.5" and "abc" are refused;
 * negative whole numbers pass.
 */
const place = z.object({ z: z.coerce.number().int(), x: z.coerce.number().int(), y: z.coerce.number().int() });

/** Plain, with its place in the grid. */
const tiles: Endpoint = (app) =>
  app.get("/map/tiles/:z/:x/:y.png", (request, reply) => {
    // Renamed to zoom, since z is the zod import here.
    const { z: zoom, x, y } = place.parse(request.params);
    // Neighbouring tiles get different shades, like a chessboard: 3 and 4 add up to 7, which is
    // odd, so the second colour. A negative odd sum leaves -1, which isn't 0 either, so the
    // pattern carries on.
    const fill = (x + y) % 2 === 0 ? "#E9EFE6" : "#DFE9DF";
    // The path outlines the tile and draws a cross through its middle at 128. Only parsed numbers
    // and one of the two colours go into the markup.
    const tile = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
      <path fill="${fill}" stroke="#B9C8BB" d="M0 0h256v256H0zM0 128h256M128 0v256"/>
      <text x="12" y="26" font-family="sans-serif" font-size="15" fill="#6B7B72">${zoom}/${x}/${y}</text>
    </svg>`;
    // The route ends in .png, but the content is SVG; browsers go by this type and not by the
    // ending.
    return letIn(reply).type("image/svg+xml").send(tile);
  });

/**
 * Read from the query string, not from the header of that name. An unknown language becomes
 * English, but leaving the parameter out is an error.
 */
const asked = z.object({ "accept-language": z.string().transform((name) => (isLanguage(name) ? name : "en")) });
const search = asked.extend({ q: z.string() });
const reverse = asked.extend({ lat: z.coerce.number(), lon: z.coerce.number() });

const geocoder: Endpoint = (app) => {
  app.get("/map/geocoder/search", (request, reply) => {
    const { q, "accept-language": language } = search.parse(request.query);
    // At most one result, and an empty list when no city fits. The coordinates go out as strings,
    // and lng is renamed to lon.
    const found = suggestCities(q)
      .slice(0, 1)
      .map((city) => ({
        lat: String(city.lat),
        lon: String(city.lng),
        display_name: formatPlace({ city: city.name, country: city.country }, language),
      }));
    return letIn(reply).send(found);
  });

  app.get("/map/geocoder/reverse", (request, reply) => {
    const { lat, lon, "accept-language": language } = reverse.parse(request.query);
    const city = nearestCity({ lat, lng: lon });
    // Makes up a house number from 1 to 200 that stays the same for the same point. For 52.37 and
    // 4.9 the sum times 1000 is 57270, which leaves 70 after division by 200, so number 71.
    // Without abs, a negative sum could give a number below 1.
    const number = (Math.abs(Math.round((lat + lon) * 1000)) % 200) + 1;
    const street = tx(language, "Kaartstraat", "Map Street", "شارع الخريطة");
    const cityName = formatPlace({ city: city.name, country: city.country }, language);
    return letIn(reply).send({ display_name: `${street} ${number}, ${cityName}` });
  });
};

export const map = { procedures: {}, endpoints: [library, tiles, geocoder] } satisfies Group;
