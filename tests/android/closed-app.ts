import { startLocalServer } from "@/server/testing";
import { openPhone } from "./open-phone";
import type { AndroidApp } from "./phone";
import { report } from "./problems";

/** What the home screen asks of the app while it is closed. */
const WIDGET_CALLS = [
  { widgetAction: "WIDGET_ADDED" },
  { widgetAction: "WIDGET_UPDATE" },
  { widgetAction: "WIDGET_RESIZED" },
  { widgetAction: "WIDGET_CLICK", clickAction: "REFRESH_WIDGET", clickActionData: "{}" },
];

const CLOSED = { isOpen: false };
const ONLY_A_WISH = "Open de app om gegevens bij te werken";

export async function askForWidgets(app: AndroidApp) {
  const server = await startLocalServer();
  for (const widgetName of widgetsOf(app)) {
    const phone = await openPhone(app, server, {}, CLOSED);
    for (const [id, call] of WIDGET_CALLS.entries()) {
      phone.drawnWidgets.length = 0;
      await phone.callForWidget(id, { widgetName, widgetId: 7, width: 320, height: 200, ...call });
      const drawn = JSON.stringify(phone.drawnWidgets);
      report(`${widgetName}, after ${call.widgetAction}:`, [
        ...phone.errors.splice(0),
        ...(phone.doneTasks.includes(id) ? [] : ["The call doesn't end."]),
        ...(drawn === "[]" || drawn.includes(ONLY_A_WISH) ? ["Nothing is drawn but the wish to open the app."] : []),
      ]);
    }
  }
}

function widgetsOf({ config }: AndroidApp): string[] {
  const [, options] = (config.plugins ?? []).find(([name]) => name === "react-native-android-widget") ?? [];
  return (options as { widgets: { name: string }[] }).widgets.map(({ name }) => name);
}

export async function checkNotifications(app: AndroidApp) {
  const server = await startLocalServer();
  const unasked = await openPhone(app, server, {}, { mayNotify: false });
  unasked.show();
  await unasked.settle(() => unasked.plannedKinds().includes("prayer"));
  if (!unasked.plannedKinds().includes("prayer")) {
    report("A phone that has asked nobody about notifications yet:", ["Nobody is asked, so no call to prayer comes."]);
  }

  const closed = await openPhone(app, server, {}, CLOSED);
  await closed.callForWidget(1, { widgetName: "", widgetAction: "WIDGET_UPDATE" });
  if (!closed.plannedKinds().includes("prayer")) {
    report("The call that comes once a day:", ["It plans no calls to prayer."]);
  }
}
