import * as Notifications from "expo-notifications";

/** Asked for each notification that arrives while the app is open: may it be shown and heard? */
export const showNotificationsIf = (allowed: () => Promise<boolean>) =>
  Notifications.setNotificationHandler({
    handleNotification: async () => {
      const shown = await allowed();
      return { shouldShowBanner: shown, shouldShowList: shown, shouldPlaySound: shown, shouldSetBadge: false };
    },
  });

/** Takes back everything that is planned or still stands in the phone's list. */
export async function clearNotifications() {
  await Notifications.cancelAllScheduledNotificationsAsync();
  await Notifications.dismissAllNotificationsAsync();
}
