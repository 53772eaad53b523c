/*
 * Lets the user type a city or pick a suggested one, and hands the name to onSearch. Typing alone
 * searches nothing: it only turns the suggestions on, and the button, the keyboard's submit key or
 * a tap on a row starts the search and turns them off again. The field folds away under its
 * heading, but its text stays, because the state lives in the component around it.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SearchField } from "@/components/ui/search-field";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ListedCity, suggestCities } from "@/lib/location/places";
import { useColors } from "@/lib/theme/theme-provider";

/** A field for any city, with suggestions from the known ones; an empty text ends the search. */
export function CityAutocomplete({ onSearch }: { onSearch: (city: string) => void }) {
  const { tx, isRTL } = useTexts();
  const colors = useColors();
  const [open, setOpen] = useState(true);
  const [text, setText] = useState("");
  // Kept apart from the text, because choosing a city sets the text too. If suggestions hung on
  // the text alone, the list would open again under the name just chosen.
  const [suggesting, setSuggesting] = useState(false);
  const suggestions = suggesting ? suggestCities(text) : [];

  function search(city: string) {
    setSuggesting(false);
    onSearch(city);
  }

  // The field shows the Arabic name to a reader of a right-to-left language, but the search gets
  // city.name in either case. A typed text is passed on as it stands.
  function choose(city: ListedCity) {
    setText(isRTL ? city.nameAr : city.name);
    search(city.name);
  }

  // Emptying the field alone would leave the last search in force; the empty city passed on is
  // what ends it.
  function clear() {
    setText("");
    search("");
  }

  // The list of suggestions has keyboardShouldPersistTaps set to "handled", so that the first tap
  // on a row chooses it while the keyboard is up, and doesn't just close the keyboard.
  return (
    <View>
      <Tappable aria-expanded={open} onPress={() => setOpen(!open)}>
        <Row gap={6}>
          <IconSymbol name="magnifyingglass" size={18} tone="primary" />
          <Text size="small" strong tone="primary">
            {tx("Zoek op stad", "Search by city", "ابحث بالمدينة")}
          </Text>
        </Row>
      </Tappable>
      {open && (
        <Row gap={8}>
          <View style={{ flex: 1 }}>
            <SearchField
              value={text}
              onChangeText={(typed) => {
                setText(typed);
                setSuggesting(true);
              }}
              onSubmitEditing={() => search(text)}
              placeholder={tx("Naam van een stad...", "Enter city name...", "أدخل اسم المدينة...")}
              autoCapitalize="words"
              onClear={clear}
            />
          </View>
          <Button title={tx("Zoeken", "Search", "بحث")} onPress={() => search(text)} style={styles.search} />
        </Row>
      )}
      {open && suggestions.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={[styles.suggestions, { backgroundColor: colors.surface, borderColor: colors.border }]}
        >
          {suggestions.map((city) => (
            <ListRow
              key={city.name}
              emoji="📍"
              title={isRTL ? city.nameAr : city.name}
              hint={isRTL ? city.countryAr : city.country}
              onPress={() => choose(city)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16 },
  suggestions: { maxHeight: 280, marginTop: 4, paddingHorizontal: 12, borderWidth: 1, borderRadius: 14 },
});
