export { UPBRINGING_CONCEPTS } from "./concepts";
export { FITRAH_GUIDE } from "./fitrah";
export { NAMES_GUIDE } from "./names";
