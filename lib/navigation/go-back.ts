import { type Href, router } from "expo-router";

/** Goes back, or to the given route when a link opened this screen with nothing beneath it. */
export const goBackOr = (route: Href) => (router.canGoBack() ? router.back() : router.replace(route));
