import { SECOND_MS } from "@/constants/time";
import { createSerialQueue } from "@/lib/async/serial";
import { withTimeout } from "@/lib/async/with-timeout";
import { getUserInfo } from "@/lib/session/session-store";
import { dropPushToken, getPushToken, isPhysicalPhone } from "@/platform/notifications";
import { getItem, removeItem, setItem } from "@/platform/store";

/**
 * Who is reached here: an account, or nobody whom this version has noted. "left" while a former user may still be, "none"
 * once the phone has given up its address.
 */
const PUSH_ADDRESS_KEY = "@push_address";

const inTurn = createSerialQueue();

/**
 * Lets nobody reach this phone who wrote to whoever has left: the service may go on sending. Fails until the phone could
 * give up its address, and finishes that also when somebody else has signed in meanwhile.
 */
export const leavePushAddress = (userId: number | undefined) =>
  inTurn(async () => {
    if (!isPhysicalPhone()) return;
    const state = await getItem(PUSH_ADDRESS_KEY);
    const isTheirs = userId !== undefined && (state === null || state === String(userId));
    if (state === "none" || isTheirs) return;
    await setItem(PUSH_ADDRESS_KEY, "left");
    await withTimeout(dropPushToken(), 20 * SECOND_MS);
    await setItem(PUSH_ADDRESS_KEY, "none");
  });

/** The address for whoever is signed in now. */
export const takePushAddress = () =>
  inTurn(async () => {
    const user = await getUserInfo();
    await (user ? setItem(PUSH_ADDRESS_KEY, String(user.id)) : removeItem(PUSH_ADDRESS_KEY));
    return getPushToken();
  });
