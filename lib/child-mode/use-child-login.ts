import { router } from "expo-router";
import { useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { childProfileNumber } from "@/lib/children/child";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import { requestPermission } from "@/platform/permissions";
import { traitsNow } from "./child-now";

export const MIN_CODE_LENGTH = 3;

type Account = { id: number } & Parameters<typeof traitsNow>[0];

/** Four digits, all numbers equally likely. */
export const drawConfirmation = (random = Math.random()) => String(1000 + Math.floor(random * 9000));

export type ChildLogin = ReturnType<typeof useChildLogin>;

/** A child's way into the child mode: its access code, typed or scanned, and then a parent's word. */
export function useChildLogin() {
  const { t } = useTexts();
  const { state } = useAppState();
  const login = trpc.childAccount.login.useMutation();
  const { data: accounts } = trpc.childAccount.list.useQuery();
  const [code, setCode] = useState("");
  const [isScanning, setIsScanning] = useState(false);
  const [scanned, setScanned] = useState(false);
  const [entered, setEntered] = useState<{ account: Account; confirmation: string } | null>(null);
  // The camera reports a code many times before the next drawing.
  const taken = useRef(false);

  const takeCodes = (open: boolean) => {
    taken.current = !open;
    setScanned(!open);
  };
  const complain = (key: Parameters<typeof t>[0]) => showAlert(t("child_login.error"), t(key));

  async function verify(text?: string) {
    const accessCode = text || code.trim();
    if (login.isPending) return;
    if (accessCode.length < MIN_CODE_LENGTH) return complain("child_login.enter_id");
    const answer = await login.mutateAsync({ accessCode }).catch(() => null);
    if (!answer) return complain("child_login.connection_error");
    if (!answer.success || !answer.account) return complain("child_login.invalid_id");
    setEntered({ account: answer.account, confirmation: drawConfirmation() });
  }

  function read(text: string) {
    if (taken.current) return;
    takeCodes(false);
    verify(text);
  }

  async function scan() {
    const status = await requestPermission("camera").catch(() => "denied");
    if (status !== "granted") return showAlert(t("child_login.notice"), t("child_login.camera_permission"));
    takeCodes(true);
    setIsScanning(true);
  }

  function childOf({ id }: Account) {
    const number = accounts?.find((account) => account.id === id)?.childProfileId;
    return state.children.find((each) => childProfileNumber(each) === number);
  }

  /** Leads on when the parent typed the code that stands there; false when it is another one. */
  function confirm(typed: string): boolean {
    if (!entered) return false;
    if (typed !== entered.confirmation) {
      complain("child_login.wrong_pin");
      return false;
    }
    const { id } = entered.account;
    const { ageGroup, gender } = traitsNow(entered.account, childOf(entered.account));
    router.replace({ pathname: "/child-account/home", params: { accountId: String(id), ageGroup, gender } });
    return true;
  }

  return {
    code,
    setCode,
    busy: login.isPending,
    verify,
    isScanning,
    scanned,
    scan,
    read,
    rescan: () => takeCodes(true),
    enterByHand: () => {
      setIsScanning(false);
      takeCodes(true);
    },
    confirmation: entered?.confirmation ?? "",
    confirm,
    back: () => setEntered(null),
  };
}
