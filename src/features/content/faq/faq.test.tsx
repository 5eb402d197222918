/*
 * Tests the question screens by what a user sees and presses, with the service replaced by mock
 * functions. The sample data goes through the real readers, so ids and texts have the form they
 * have in the app. The cases cover opening an answer, a category's list and the search, each with
 * its failure or its empty outcome.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { CategoryQuestions } from './CategoryQuestions';
import { readCategories, readQuestions } from './clubInfo';
import { FrequentQuestions } from './FrequentQuestions';
import { QuestionAnswer } from './QuestionAnswer';
import { QuestionsInfo } from './QuestionsInfo';

const questions = readQuestions([
  { question: '¿Cuánto cuesta?', answer: '<p>Nada.</p>' },
  { question: '¿Cuándo caducan mis puntos?', answer: '<p>A los doce meses.</p>' },
]);
/**
 * The second question, whose answer differs from the first, so that finding its text proves that
 * the id picked the right one.
 */
const points = questions[1]!;

// The pattern allows up to eight word characters, which shuts out the question itself with its
// spaces and punctuation.
it('opens a question by an id that holds none of its words', async () => {
  const { route } = await renderScreen(<QuestionsInfo withAlertInfo questionsInfo={questions} />);
  fireEvent.press(screen.getByText(points.question));
  expect(route()).toMatchObject({
    name: 'QUESTION_ANSWER',
    params: { questionId: expect.stringMatching(/^\w{1,8}$/), withAlertInfo: true },
  });
});

// The last column counts requests: none when the store already holds the question, two when it is
// empty, as the first request fails and the retry succeeds.
it.each([
  ['at once when it is held', { data: { howItWorks: [], velariFAQ: questions } }, 0],
  ['after asking for it, again if need be', {}, 2],
])('shows an answer %s', async (_how, faq, calls) => {
  const getFAQsSearch = jest.fn().mockRejectedValueOnce(new Error('down'));
  getFAQsSearch.mockResolvedValue(questions);
  await renderScreen(<QuestionAnswer />, {
    state: { faq },
    services: { faq: { getFAQsSearch } },
    route: 'QUESTION_ANSWER',
    params: { questionId: points.id },
  });
  // The retry button appears only in the case where a request was made.
  if (calls) fireEvent.press(await screen.findByText('Volver a intentar'));
  await screen.findByText('A los doce meses.');
  screen.getByText(points.question);
  expect(getFAQsSearch).toHaveBeenCalledTimes(calls);
});

/**
 * The entry without a name is there to be left out, and the numeric id 7 is later asked for as
 * '7'.
 */
const categories = readCategories({
  data: [
    { category_id: 7, name: 'Pagos', description: '<p>Tarjetas</p>' },
    { category_id: 8 },
    { category_id: 9, name: 'Pedidos' },
  ],
});

describe('the questions of a subject', () => {
  const show = (getFAQsFilterdByCategory: jest.Mock) =>
    renderScreen(<CategoryQuestions />, {
      services: { faq: { getFAQs: async () => categories, getFAQsFilterdByCategory } },
      route: 'CATEGORY_QUESTIONS',
      params: { categoryid: '7' },
    });

  it('can be asked for again after a failure', async () => {
    const ask = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(questions);
    await show(ask);
    // The title comes from the list of categories, so it is there although the questions have
    // failed.
    screen.getByText('Pagos');
    screen.getByText('No hemos podido cargar estas preguntas.');
    fireEvent.press(screen.getByText('Volver a intentar'));
    await screen.findByText(points.question);
    // expect.anything() doesn't match undefined, so this also demands that an abort signal is
    // passed.
    expect(ask).toHaveBeenLastCalledWith('7', expect.anything());
  });

  it('may be none', async () => {
    await show(jest.fn().mockResolvedValue([]));
    screen.getByText('Todavía no hay preguntas sobre este tema.');
  });
});

describe('the search', () => {
  beforeAll(() => void jest.useFakeTimers());
  afterAll(() => void jest.useRealTimers());
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/consulta/), text);
  // The async form lets promises settle between timers, and act applies the state changes that
  // follow.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  it('asks once the typing pauses, and shows only what answers the text in the field', async () => {
    const getFAQsSearch = jest.fn(async (text: string) => (text === 'puntos' ? questions : []));
    await renderScreen(<FrequentQuestions />, {
      services: { faq: { getFAQs: async () => categories, getFAQsSearch } },
    });
    screen.getByText('Pagos');
    // Typing again after 399 ms restarts the pause, so 798 ms after the first text nothing has
    // been asked. One more millisecond completes 400 since the second text, and the request goes
    // out.
    type('Pun');
    await wait(399);
    type('Puntos');
    await wait(399);
    expect(getFAQsSearch).not.toHaveBeenCalled();
    expect(screen.queryByText('Pagos')).toBeNull();
    await wait(1);
    screen.getByText(points.question);

    // The earlier answers must go at once and not after the pause, because they belong to 'puntos'
    // and the field now says something else.
    type('Puntos x');
    expect(screen.queryByText(points.question)).toBeNull();
    await wait(400);
    screen.getByText(/no se han encontrado resultados/);
    // Both texts arrive in lower case, and 'pun' was never sent.
    expect(getFAQsSearch.mock.calls.map(([text]) => text)).toEqual(['puntos', 'puntos x']);

    // Back leaves the search and not the screen, so the categories show again.
    fireEvent.press(screen.getByLabelText('Volver'));
    screen.getByText('Pagos');
  });

  it('says when it fails, and searches again', async () => {
    const getFAQsSearch = jest.fn().mockRejectedValueOnce(new Error('down'));
    getFAQsSearch.mockResolvedValue(questions);
    await renderScreen(<FrequentQuestions />, {
      services: { faq: { getFAQs: async () => categories, getFAQsSearch } },
    });
    type('puntos');
    await wait(400);
    fireEvent.press(screen.getByText('Volver a intentar'));
    // A retry doesn't wait for the pause, so no time has to pass; only the promise has to settle.
    await wait(0);
    screen.getByText(points.question);
  });
});
