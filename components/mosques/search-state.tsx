/*
 * Chooses the one notice that stands where the mosques would be listed. The cases are tried in
 * order and the first that holds decides: a refused permission, another lack of location, no list
 * yet, a failure, and last an empty result. It never looks at how many mosques there are, so the
 * caller must show it only when there is nothing to list.
 */
import { Button } from "@/components/ui/button";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { useTexts } from "@/lib/i18n/use-texts";
import type { MosqueFinder } from "@/lib/mosques/use-mosque-finder";

/** What the finder has to say in place of a list: what it needs, what it is doing, or what went wrong. */
export function SearchState({ finder, filtered }: { finder: MosqueFinder; filtered: boolean }) {
  const { tx } = useTexts();
  const { missing, mosques, failed, locating, allowLocation, refresh, reload } = finder;

  // Has to come before the general test on missing: "refused" is truthy as well, and would get the
  // advice to turn the location on when it is the permission that lacks.
  if (missing === "refused") {
    return (
      <EmptyNotice
        glyph="place"
        title={tx(
          "Zoek op stad of geef locatietoegang",
          "Search by city or grant location access",
          "ابحث باسم المدينة أو امنح إذن الموقع",
        )}
        hint={tx(
          "Gebruik het zoekveld hierboven om moskeeën in een stad te vinden, of geef locatietoegang voor moskeeën in de buurt.",
          "Use the search field above to find mosques in a city, or grant location access for nearby mosques.",
          "استخدم حقل البحث أعلاه للعثور على مساجد في مدينة، أو امنح إذن الموقع للمساجد القريبة.",
        )}
        action={
          <Button
            title={tx("Locatie toestaan", "Allow location", "السماح بالموقع")}
            busy={locating}
            onPress={allowLocation}
          />
        }
      />
    );
  }

  // For any other reason than a refusal. No permission is asked for here, so the button calls
  // refresh and not allowLocation.
  if (missing) {
    return (
      <EmptyNotice
        glyph="place"
        title={tx("Uw locatie is niet gevonden", "Your location was not found", "تعذر تحديد موقعك")}
        hint={tx(
          "Zet de locatie van uw telefoon aan, of zoek hierboven op stad.",
          "Turn on your phone's location, or search by city above.",
          "شغّل خدمة الموقع في هاتفك، أو ابحث أعلاه باسم المدينة.",
        )}
        action={<Button title={tx("Opnieuw proberen", "Retry", "إعادة المحاولة")} busy={locating} onPress={refresh} />}
      />
    );
  }

  // An empty array is truthy, so a finished search without hits goes on to the cases below and
  // doesn't look like one still running. A failure, too, is told only once there is a list, even
  // an empty one.
  if (!mosques) {
    return (
      <LoadingNotice
        title={tx(
          "Locatie bepalen en moskeeën zoeken...",
          "Locating and searching for mosques...",
          "جاري تحديد الموقع والبحث عن المساجد...",
        )}
      />
    );
  }

  // While a filter is on, the notice about the search term takes the place of this one. The button
  // calls reload, unlike the one for a missing location, which calls refresh.
  if (failed && !filtered) {
    return (
      <EmptyNotice
        glyph="map"
        title={tx("Kan moskeeën niet laden", "Could not load mosques", "تعذر تحميل المساجد")}
        hint={tx(
          "Controleer uw internetverbinding en probeer het opnieuw.",
          "Check your internet connection and try again.",
          "تحقق من اتصالك بالإنترنت وحاول مرة أخرى.",
        )}
        action={<Button title={tx("Opnieuw proberen", "Retry", "إعادة المحاولة")} onPress={reload} />}
      />
    );
  }

  // With a filter the advice is to try another term; without one the area itself has no mosques to
  // show.
  return filtered ? (
    <EmptyNotice
      glyph="search"
      title={tx("Geen resultaten voor deze zoekopdracht", "No results for this search", "لا توجد نتائج لهذا البحث")}
      hint={tx("Probeer een andere zoekterm.", "Try a different search term.", "جرب كلمة بحث أخرى.")}
    />
  ) : (
    <EmptyNotice
      glyph="mosque"
      title={tx("Geen moskeeën gevonden", "No mosques found", "لم يتم العثور على مساجد")}
      hint={tx(
        "Er zijn geen moskeeën in de database in uw regio.",
        "No mosques in the database in your area.",
        "لا توجد مساجد في قاعدة البيانات في منطقتك.",
      )}
    />
  );
}
