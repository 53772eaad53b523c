/*
 * Builds a web page with a map on which a place is chosen, and reads back the message by which it
 * tells the choice. buildHtml puts texts, colours and settings into the page, and the page's
 * script does the rest. A tap sets the marker at once and asks for the address after a short
 * pause; a search sets it when an answer comes. Either one fills the selection, which is posted to
 * the app when the button is pressed, and readPick turns that message into a place.
 */
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { scriptValue } from "@/lib/sharing/share-page";
import { isRecord, parseStored } from "@/lib/store/records";
import type { Palette } from "@/lib/theme/colors";
import { GEOCODER, MAP_LIBRARY, MAP_TILES } from "./map-services";

/**
 * Leaflet takes objects with these names as they are; the geocoder says lon, which the page's
 * script translates.
 */
export type Point = { lat: number; lng: number };
export type PickedPlace = Point & { address: string };

const MAKKAH: Point = { lat: 21.4225, lng: 39.8262 };

const TEXTS = {
  search: ["Zoek een plaats...", "Search a place...", "ابحث عن مكان..."],
  pick: ["Deze locatie kiezen", "Choose this location", "اختيار هذا الموقع"],
  start: ["Tik op de kaart of zoek hierboven", "Tap the map or search above", "انقر على الخريطة أو ابحث أعلاه"],
  nothing: ["Niets gevonden", "No results", "لا نتائج"],
  failed: ["Zoeken mislukt", "Search failed", "تعذّر البحث"],
  unavailable: ["Kaart niet beschikbaar (offline?)", "Map unavailable (offline?)", "الخريطة غير متاحة (بلا إنترنت؟)"],
} satisfies Record<string, Texts>;

/** Of the library's published files: one that differs is refused. */
const DIGESTS = {
  "leaflet.css": "sha384-sHL9NAb7lN7rfvG5lfHpm643Xkcjzp4jFvuavGOndn6pjVqS6ny56CAt3nsEVT4H",
  "leaflet.js": "sha384-cxOPjt7s7Iz04uaHJceBmS+qpjv2JkIHNVcuOrM+YHwZOmJGBXI00mdUXEq65HTH",
};

/**
 * Gives the value of href or src with its quotes, followed by two more attributes, so the page
 * writes nothing around it. The browser can check the digest of a file from another origin only
 * when it is fetched with crossorigin. Another release of the library needs new digests.
 */
const fileOf = (name: keyof typeof DIGESTS) =>
  `"${MAP_LIBRARY}/${name}" integrity="${DIGESTS[name]}" crossorigin="anonymous"`;

/**
 * Used both for the page's rule and by Leaflet itself; a server missing from the rule would have
 * its tiles blocked.
 */
const SUBDOMAINS = ["a", "b", "c"];
/**
 * Keeps the scheme and host and cuts off the path; an address that doesn't begin with http or
 * https gives an empty text.
 */
const originOf = (address: string) => /^https?:\/\/[^/]+/.exec(address)?.[0] ?? "";

/** The page reaches the map's services and nothing else. */
function contentRule() {
  const library = originOf(MAP_LIBRARY);
  // When the address has no {s}, the three come out the same and the set keeps one.
  const tiles = new Set(SUBDOMAINS.map((name) => originOf(MAP_TILES.replace("{s}", name))));
  // Everything is refused unless a later part allows it. The page's own scripts and styles stand
  // inline and need 'unsafe-inline'; connect-src is for the lookups that the script fetches.
  return [
    "default-src 'none'",
    `script-src 'unsafe-inline' ${library}`,
    `style-src 'unsafe-inline' ${library}`,
    `img-src data: ${[library, ...tiles].join(" ")}`,
    `connect-src ${originOf(GEOCODER)}`,
  ].join("; ");
}

/** A library that hasn't come by then counts as out of reach; it may still come. */
const LIBRARY_LIMIT_MS = 8_000;

type Options = {
  language: Language;
  /** Where to begin; Makkah without it. */
  centre?: Point | null;
  /**
   * The place chosen earlier: it has its marker and address from the start, and the button is
   * ready at once.
   */
  selection?: PickedPlace | null;
  colors: Palette;
};

/** A map on which a place is chosen, by a tap or by its name. */
export function buildHtml({ language, centre, selection, colors }: Options): string {
  const say = (texts: Texts) => tx(language, ...texts);
  // An earlier choice goes before the centre. The script relies on this: it sets the first marker
  // at settings.centre, which is then the selected point.
  const { lat, lng } = selection ?? centre ?? MAKKAH;
  // What the script needs goes in as one value through scriptValue, so SCRIPT itself stays a fixed
  // text.
  const settings = {
    language,
    centre: [lat, lng],
    selection: selection ?? null,
    tiles: MAP_TILES,
    subdomains: SUBDOMAINS,
    geocoder: GEOCODER,
    start: say(TEXTS.start),
    nothing: say(TEXTS.nothing),
    failed: say(TEXTS.failed),
  };
  // The order of the scripts matters. The first defines say and giveUp, and starts the timer,
  // before the library is asked for, so a library that fails or hangs is still reported. Without
  // it, the first use of L throws and onerror calls giveUp. When it comes after the limit, the
  // last script runs all the same and puts the opening text in place of the warning. Both scripts
  // share their top-level names, so address and say can't be declared again in SCRIPT.
  return `<!doctype html>
<html lang="${language}" dir="${language === "ar" ? "rtl" : "ltr"}">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${contentRule()}">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${styleOf(colors)}</style>
</head>
<body>
<div id="top"><input id="field" type="text" enterkeyhint="search" placeholder="${say(TEXTS.search)}"><button id="search">🔍</button></div>
<div id="map" dir="ltr"></div>
<div id="foot"><div id="address">…</div><button id="pick">${say(TEXTS.pick)}</button></div>
<script>
const address = document.getElementById("address");
const say = (text) => { address.textContent = text; };
const giveUp = () => {
  say(${scriptValue(say(TEXTS.unavailable))});
  window.ReactNativeWebView.postMessage("unavailable");
  return true;
};
window.onerror = giveUp;
const patience = setTimeout(giveUp, ${LIBRARY_LIMIT_MS});
</script>
<link rel="stylesheet" href=${fileOf("leaflet.css")}>
<script src=${fileOf("leaflet.js")}></script>
<script>
const settings = ${scriptValue(settings)};
${SCRIPT}
</script>
</body>
</html>`;
}

/**
 * This and SCRIPT are constants below buildHtml, which therefore can't be called while the module
 * is still loading. The button is half transparent until the script gives it the class ready,
 * which happens when a place is selected.
 */
const styleOf = ({ background, surface, border, text, muted, primary }: Palette) => `
* { box-sizing: border-box; }
html, body { height: 100%; margin: 0; }
body { display: flex; flex-direction: column; font: 16px/1.4 system-ui, sans-serif; color: ${text}; background: ${background}; }
button { border: 0; border-radius: 14px; font: inherit; cursor: pointer; }
#top { display: flex; flex: none; height: 52px; gap: 8px; padding: 4px 12px; }
#field { flex: 1; min-width: 0; padding: 0 14px; border: 1px solid ${border}; border-radius: 14px; font: inherit; color: ${text}; background: ${surface}; outline-color: ${primary}; }
#field::placeholder { color: ${muted}; opacity: 1; }
#search { width: 52px; background: ${surface}; }
#map { flex: 1; min-height: 0; background: ${surface}; }
#map svg { filter: drop-shadow(0 2px 3px #0006); }
#foot { flex: none; min-height: 64px; padding: 10px 12px 12px; }
#address { max-height: 68px; margin-bottom: 10px; overflow: auto; text-align: center; }
#pick { width: 100%; min-height: 50px; font-weight: 600; color: #fff; background: ${primary}; opacity: 0.5; }
#pick.ready { opacity: 1; }
`;

/** Every lookup takes the next number, and an answer counts only while no later one has been taken. */
const SCRIPT = `
clearTimeout(patience);
say(settings.start);
const TAP_PAUSE = 350;
const LONGEST_WAIT = 8000;
const pickButton = document.getElementById("pick");
const field = document.getElementById("field");
let selected = null;
let latest = 0;
let marker = null;
let tapTimer;
/** The number of the search under way, 0 without one. */
let searching = 0;

const map = L.map("map", { center: settings.centre.map(Number), zoom: 11 });
map.attributionControl.setPrefix(false);
L.tileLayer(settings.tiles, { subdomains: settings.subdomains, maxZoom: 19, attribution: "© OpenStreetMap" }).addTo(map);
const icon = L.divIcon({
  className: "",
  iconSize: [36, 36],
  iconAnchor: [18, 34],
  html: '<svg width="36" height="36" viewBox="0 0 24 24"><path fill="#C62828" stroke="#fff" d="M12 2a7 7 0 0 0-7 7c0 5.2 7 13 7 13s7-7.8 7-13a7 7 0 0 0-7-7z"/><circle cx="12" cy="9" r="2.6" fill="#fff"/></svg>',
});

function select(place) {
  selected = place;
  pickButton.classList.toggle("ready", place !== null);
  if (place) say(place.address);
}

function mark(point) {
  if (marker) marker.setLatLng(point);
  else marker = L.marker(point, { icon }).addTo(map);
}

function findNothing(text) {
  select(null);
  if (marker) marker.remove();
  marker = null;
  say(text);
}

async function ask(path, signal) {
  const response = await fetch(settings.geocoder + path, { signal });
  if (!response.ok) throw new Error(String(response.status));
  return response.json();
}

async function nameOf({ lat, lng }) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LONGEST_WAIT);
  try {
    const path = "/reverse?format=json&lat=" + lat + "&lon=" + lng + "&accept-language=" + settings.language;
    const { display_name } = await ask(path, limit.signal);
    if (display_name) return String(display_name);
  } catch {
    // The point itself is known all the same.
  } finally {
    clearTimeout(timer);
  }
  return lat.toFixed(5) + ", " + lng.toFixed(5);
}

async function lookUp(point) {
  const own = ++latest;
  say("…");
  const address = await nameOf(point);
  if (own === latest) select({ lat: point.lat, lng: point.lng, address });
}

map.on("click", ({ latlng }) => {
  const point = latlng.wrap();
  mark(latlng);
  latest++;
  select(null);
  say("…");
  clearTimeout(tapTimer);
  tapTimer = setTimeout(() => lookUp(point), TAP_PAUSE);
});

async function search() {
  const text = field.value.trim();
  if (!text || searching) return;
  clearTimeout(tapTimer);
  const own = ++latest;
  searching = own;
  const end = () => { if (searching === own) searching = 0; };
  const guard = setTimeout(end, LONGEST_WAIT);
  const path = "/search?format=json&limit=1&accept-language=" + settings.language + "&q=" + encodeURIComponent(text);
  const outcome = await ask(path).then((places) => ({ found: places[0] })).catch(() => ({ failed: true }));
  clearTimeout(guard);
  end();
  if (own !== latest) return;
  if (outcome.failed) return findNothing(settings.failed);
  const { found } = outcome;
  const point = found && { lat: Number.parseFloat(found.lat), lng: Number.parseFloat(found.lon) };
  if (!point || !Number.isFinite(point.lat) || !Number.isFinite(point.lng)) return findNothing(settings.nothing);
  map.setView(point, 15);
  mark(point);
  select({ ...point, address: String(found.display_name || "") });
}

document.getElementById("search").onclick = search;
field.onkeydown = (event) => {
  if (event.key !== "Enter") return;
  event.preventDefault();
  field.blur();
  search();
};
pickButton.onclick = () => {
  if (selected) window.ReactNativeWebView.postMessage(JSON.stringify({ type: "pick", ...selected }));
};

if (settings.selection) {
  mark(settings.centre.map(Number));
  select(settings.selection);
}
`;

/** The place that a message of the page tells; null for anything else. */
export function readPick(message: string): PickedPlace | null {
  const said = parseStored<unknown>(message);
  // The page posts two kinds of message: the bare word "unavailable", and a record with the type
  // "pick". Only the second is a place.
  if (!isRecord(said) || said.type !== "pick") return null;
  const { lat, lng, address } = said;
  // An empty address passes, as a search can find a point for which the geocoder gives no name.
  if (typeof lat !== "number" || typeof lng !== "number" || typeof address !== "string") return null;
  // Built anew from the three checked fields, so type and anything else in the message is left
  // behind.
  return { address, lat, lng };
}
