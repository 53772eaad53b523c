/** Every group of the server, a line each. */
export { adhkar } from "./adhkar";
export { admin } from "./admin";
export { advice } from "./advice";
export { aiChat } from "./aiChat";
export { auth } from "./auth";
export {
  childAccount,
  childActivity,
  childAiChat,
  childAppUsage,
  childSummary,
  customTasks,
  familyChat,
  sharedUpdates,
} from "./childMode";
export { children } from "./children";
export { familyActivities, neighborhood, peerGroups } from "./community";
export { content } from "./content";
export { cycle } from "./cycle";
export { dailyDeeds } from "./dailyDeeds";
export { dailyDiagnostic } from "./dailyDiagnostic";
export { family } from "./family";
export { feedback } from "./feedback";
export { library } from "./library";
export { links } from "./links";
export { map } from "./map";
export { messages } from "./messages";
export { misconceptions } from "./misconceptions";
export { mosques } from "./mosques";
export { newsletter } from "./newsletter";
export { profile } from "./profile";
export { quran } from "./quran";
export { specialist } from "./specialist";
export { support } from "./support";
export { translate } from "./translate";
export { weeklyData } from "./weeklyData";
