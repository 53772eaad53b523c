/** A page can't show another one above itself; a new window stands in. */
export { openLink as showWebPage } from "./links.web";
