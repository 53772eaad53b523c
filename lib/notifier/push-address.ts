import { SECOND_MS } from "@/constants/time";
import { createSerialQueue } from "@/lib/async/serial";
import { withTimeout } from "@/lib/async/with-timeout";
import { dropPushToken, getPushToken, isPhysicalPhone } from "@/platform/notifications";
import { getItem, removeItem, setItem } from "@/platform/store";

/** "left" while a former user may still be reached here, "none" once the phone has given up its address. */
const PUSH_ADDRESS_KEY = "@push_address";

const inTurn = createSerialQueue();

async function dropAddress() {
  await withTimeout(dropPushToken(), 20 * SECOND_MS);
  await setItem(PUSH_ADDRESS_KEY, "none");
}

/**
 * Lets nobody reach this phone who wrote to whoever has left: the service may go on sending. Fails until the phone could
 * give up its address, and finishes that also when somebody else has signed in meanwhile.
 */
export const leavePushAddress = (isSignedIn: boolean) =>
  inTurn(async () => {
    if (!isPhysicalPhone()) return;
    const state = await getItem(PUSH_ADDRESS_KEY);
    if (state === "none" || (isSignedIn && state !== "left")) return;
    await setItem(PUSH_ADDRESS_KEY, "left");
    await dropAddress();
  });

/** The address of whoever is signed in now: never one that was a former user's. */
export const takePushAddress = () =>
  inTurn(async () => {
    if ((await getItem(PUSH_ADDRESS_KEY)) === "left") await dropAddress();
    await removeItem(PUSH_ADDRESS_KEY);
    return getPushToken();
  });
