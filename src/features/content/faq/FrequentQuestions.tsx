/*
 * Lets people find a question either by category or by typing. The text in the search field
 * decides the body: with none, the categories are listed and lead to their own screen; with some,
 * the matching questions are listed and lead to their answers. The search hook owns the text and
 * its timing, while both lists come from the store through a load that the view shows as pending,
 * failed, empty or filled.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { InputSearch } from '@/Components/Molecules/InputSearch';
import { LoadView } from '@/Components/Molecules/LoadView';
import { MainInfo } from '@/Components/Molecules/MainInfo';
import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { QuestionItem } from './QuestionItem';
import { useCategories, useQuestionSearch } from './useFrequentQuestions';

const { neutral } = Colors.general;

/** What people ask, by subject, with a search over all of it. */
export function FrequentQuestions() {
  const goBack = useGoBack();
  // While this is true, the header's back button clears the search and so returns to the
  // categories; the next press leaves the screen. It turns true with the first typing and false
  // through clearSearch.
  const { hasSearched, clearSearch, ...searching } = useQuestionSearch();
  // results belongs to the text now in the field, so the list needs no check of its own. Its last
  // row goes without a rule: of three questions, those at index 0 and 1 have one and that at 2 has
  // none.
  const { search, handleSearch, results, searchAgain } = searching;
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={hasSearched ? clearSearch : goBack} />
      <View style={styles.top}>
        <Text.Heading size="s" level={1}>
          Preguntas frecuentes y Legales
        </Text.Heading>
        <View style={styles.lead}>
          <Text.Body size="l" strong>
            ¿Cómo podemos ayudarte?
          </Text.Body>
          <Text.Body size="m">Selecciona el tema de tu interés</Text.Body>
        </View>
        <InputSearch
          {...{ search, handleSearch, clearSearch }}
          placeholder="Indica aquí tu consulta"
          style={styles.field}
        />
      </View>
      <KeyboardScrollView bounces={false} contentContainerStyle={styles.content}>
        <SafeAreaView edges={['bottom']} style={styles.filling}>
          {search ? (
            <LoadView
              load={results}
              onRetry={searchAgain}
              failed="No hemos podido buscar tu consulta."
              empty={<EmptyResults />}
              style={styles.filling}
            >
              {questions =>
                questions.map(({ id, question, category }, index) => (
                  <QuestionItem
                    key={id}
                    withAlertInfo
                    {...{ id, question, category }}
                    showBorderBottom={index < questions.length - 1}
                  />
                ))
              }
            </LoadView>
          ) : (
            <Categories />
          )}
        </SafeAreaView>
      </KeyboardScrollView>
    </View>
  );
}

/**
 * Mounted only while the search field is empty. It passes its rows as a single group, since
 * MainInfo is given a list of lists, and marks the descriptions as HTML because they reach it with
 * their markup.
 */
function Categories() {
  const navigation = useNavigation();
  const { load, reload } = useCategories();
  return (
    <LoadView
      load={load}
      onRetry={reload}
      failed="No hemos podido cargar los temas."
      empty="Todavía no hay preguntas."
      style={styles.filling}
    >
      {categories => (
        <MainInfo
          mainInfo={[
            categories.map(({ id, name, description, picture }) => ({
              title: name,
              description,
              iconName: picture,
              isHTML: true,
              // The id is all that the next screen needs to find both the name and the questions.
              // withAlertInfo makes the answers opened from there end with the support details, as
              // those opened from the search do.
              onPress: () =>
                navigation.navigate(SCREEN_NAMES.CATEGORY_QUESTIONS, {
                  categoryid: id,
                  withAlertInfo: true,
                }),
            })),
          ]}
        />
      )}
    </LoadView>
  );
}

/**
 * The live region lets a screen reader announce the outcome once it is done with what it is
 * saying, as the focus stays in the search field and wouldn't lead there.
 */
const EmptyResults = () => (
  <View aria-live="polite" style={styles.empty}>
    <Icon iconName="search" width={50} height={50} fill={neutral[400]} />
    <Text.Body size="m" color={neutral[500]} style={styles.emptyText}>
      Actualmente no se han encontrado resultados. Intenta con otros criterios.
    </Text.Body>
  </View>
);

/**
 * content uses flexGrow rather than flex, so it fills the height when there is little to show, yet
 * can grow past it and scroll when the list is long.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  filling: { flex: 1 },
  top: { paddingHorizontal: Spacer.spacer24, paddingTop: Spacer.spacer12, gap: Spacer.spacer16 },
  lead: { gap: Spacer.spacer4 },
  field: { marginHorizontal: 0 },
  content: { flexGrow: 1, padding: Spacer.spacer24, paddingTop: Spacer.spacer12 },
  empty: { alignItems: 'center', gap: Spacer.spacer16, padding: Spacer.spacer32 },
  emptyText: { textAlign: 'center' },
});
