import { findTwin } from "@/lib/app-state/child-ids";
import { withJoined } from "@/lib/app-state/join-children";
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "@/lib/children/child";
import type { Account, Records } from "../../records";
import { childAccounts } from "../childMode/records";
import { updatesBy } from "../childMode/shared-updates";
import { childIn, childLinks, childrenOf, joinParents } from "../links/children";

/**
 * A parent has found that two entries are one child, and keeps one of them. All that is known of the other goes along,
 * in the records of both parents.
 */
export function followJoins(records: Records, account: Account, before: Child[]) {
  for (const kept of childrenOf(records, account)) {
    for (const gone of before) {
      const isJoined = kept.joinedIds?.includes(gone.id) && gone.publicId !== kept.publicId;
      if (!isJoined || childIn(records, account, gone.publicId!)) continue;
      moveUpdates(records, account, gone, kept);
      join(records, kept, gone.publicId!);
    }
  }
}

function join(records: Records, entry: Child, goneCode: string) {
  const keptCode = entry.publicId!;
  const parents = joinParents(records, keptCode, goneCode);
  if (!parents) return;
  const number = { childCode: keptCode, childProfileId: childProfileNumber(entry) };
  for (const account of childAccounts(records)) if (account.childCode === goneCode) Object.assign(account, number);
  for (const link of childLinks(records)) if (link.publicId === goneCode) link.publicId = keptCode;
  for (const holder of records.accounts) {
    const gone = childIn(records, holder, goneCode);
    // Who entered the child too has it by a code of their own.
    const others = childrenOf(records, holder).filter((child) => child !== gone);
    const kept = gone && findTwin(entry, [], others);
    if (kept) {
      records.profiles[holder.id] = withJoined(records.profiles[holder.id], kept.id, gone.id);
      moveUpdates(records, holder, gone, kept);
    } else if (gone) gone.publicId = keptCode;
    const child = kept
      ? childrenOf(records, holder).find(({ id }) => id === kept.id)
      : childIn(records, holder, keptCode);
    if (child) Object.assign(child, parents);
  }
}

function moveUpdates(records: Records, author: Account, gone: Child, kept: Child) {
  for (const update of updatesBy(records, author)) {
    if (update.childNumber === childProfileNumber(gone)) update.childNumber = childProfileNumber(kept);
  }
}
