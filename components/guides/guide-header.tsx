/*
 * Draws the top of the guide: title, link to the articles, search field and a chip for the
 * favourites. The query and the choice for favourites belong to the caller, which gets every
 * change through a callback and draws the matching content. Only the link acts by itself, by
 * navigating to the articles with "fitrah" as their section.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { SearchField } from "@/components/ui/search-field";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = {
  query: string;
  onSearch: (query: string) => void;
  /**
   * Both the number on the chip and the reason to show it: 2 gives "Favorites (2)", and 0 takes
   * the chip away. The chip is the only switch here, so a caller that still shows favourites at 0
   * must leave that view itself.
   */
  favorites: number;
  showsFavorites: boolean;
  onToggleFavorites: () => void;
};

/** The guide's name, the way to its articles, the search, and the parent's favourites. */
export function GuideHeader({ query, onSearch, favorites, showsFavorites, onToggleFavorites }: Props) {
  // The texts are given in a fixed order, Dutch, English, Arabic; swapping two would show the
  // wrong language without a type error.
  const { tx } = useTexts();
  return (
    <View style={styles.header}>
      <View>
        <Row gap={8}>
          <Text size="title" style={styles.title}>
            {tx("Fitrah & Tawhied", "Fitrah & Tawheed", "الفطرة والتوحيد")}
          </Text>
          <TextLink
            title={tx("Artikelen", "Articles", "مقالات")}
            onPress={() => router.navigate({ pathname: "/content/[section]", params: { section: "fitrah" } })}
          />
        </Row>
        <Text tone="muted">
          {tx(
            "Kenmerken, manazil en Namen van Allaah per leeftijdsfase",
            "Traits, manazil and Names of Allaah per age phase",
            "خصال الفطرة ومنازل القلوب وأسماء الله حسب الفئة العمرية",
          )}
        </Text>
      </View>
      <SearchField
        value={query}
        onChangeText={onSearch}
        placeholder={tx(
          "Zoek eigenschap, naam of methode...",
          "Search trait, name or method...",
          "ابحث عن خصلة أو اسم أو طريقة...",
        )}
      />
      {favorites > 0 && (
        <Row>
          <Chip
            title={`❤️ ${tx("Favorieten", "Favorites", "المفضلة")} (${favorites})`}
            selected={showsFavorites}
            onPress={onToggleFavorites}
          />
        </Row>
      )}
    </View>
  );
}

/**
 * The title takes all the width that is left, which pushes the link to the end of the row.
 */
const styles = StyleSheet.create({ header: { gap: 12 }, title: { flex: 1 } });
