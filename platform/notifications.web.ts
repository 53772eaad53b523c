// A page has no notification list; its twin keeps what a phone would hold, so that tests can ask.
export const phone = {
  planned: [] as string[],
  presented: [] as string[],
  mayShow: async () => false,
};

export function showNotificationsIf(allowed: () => Promise<boolean>) {
  phone.mayShow = allowed;
}

export async function clearNotifications() {
  phone.planned = [];
  phone.presented = [];
}
