import Constants from "expo-constants";
import { openLink } from "@/platform/links";

type Point = { lat: number; lon: number };

const MAPS_URL: string = Constants.expoConfig?.extra?.mapsUrl ?? "https://www.google.com";

export const routeLink = ({ lat, lon }: Point) =>
  `${MAPS_URL}/maps/dir/?api=1&destination=${lat},${lon}&travelmode=driving`;

export const mapLink = ({ lat, lon }: Point) => `${MAPS_URL}/maps/search/?api=1&query=${lat},${lon}`;

/** The same for a place that has only a name or an address. */
export const addressLink = (address: string) => `${MAPS_URL}/maps/search/?api=1&query=${encodeURIComponent(address)}`;

/** Where somebody was last, as a mark on the map. */
export const positionLink = (lat: number, lng: number) => `${MAPS_URL}/maps?q=${lat},${lng}`;

/** Leads the user there turn by turn, or shows the route where the phone has no navigation app. */
export const openNavigation = (lat: number, lon: number) =>
  openLink(`google.navigation:q=${lat},${lon}`).catch(() => openLink(routeLink({ lat, lon })));
