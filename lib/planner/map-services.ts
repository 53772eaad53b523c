import { serviceAddress } from "@/lib/server/service-address";

/** The files of the map's library, as its package has them. */
export const MAP_LIBRARY = serviceAddress("mapLibraryUrl", "/map/library", "https://unpkg.com/leaflet@1.9.4/dist");

/** Where the library finds a tile; `{s}` is one of three servers that share the work. */
export const MAP_TILES = serviceAddress(
  "mapTilesUrl",
  "/map/tiles/{z}/{x}/{y}.png",
  "https://{s}.tile.openstreetmap.org/{z}/{x}/{y}.png",
);

/** Finds a place by its name, and the address of a point. */
export const GEOCODER = serviceAddress("geocoderUrl", "/map/geocoder", "https://nominatim.openstreetmap.org");

/** Whose map it is: the services want to know which page asks. */
export const MAP_ORIGIN = "https://www.openstreetmap.org";
