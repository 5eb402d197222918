import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { readQuestions } from './clubInfo';
import { QuestionAnswer } from './QuestionAnswer';
import { QuestionsInfo } from './QuestionsInfo';

const questions = readQuestions([
  { question: '¿Cuánto cuesta?', answer: '<p>Nada.</p>' },
  { question: '¿Cuándo caducan mis puntos?', answer: '<p>A los doce meses.</p>' },
]);
const points = questions[1]!;

it('opens a question by an id that holds none of its words', async () => {
  const { route } = await renderScreen(<QuestionsInfo withAlertInfo questionsInfo={questions} />);
  fireEvent.press(screen.getByText(points.question));
  expect(route()).toMatchObject({
    name: 'QUESTION_ANSWER',
    params: { questionId: expect.stringMatching(/^\w{1,8}$/), withAlertInfo: true },
  });
});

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
  if (calls) fireEvent.press(await screen.findByText('Volver a intentar'));
  await screen.findByText('A los doce meses.');
  screen.getByText(points.question);
  expect(getFAQsSearch).toHaveBeenCalledTimes(calls);
});
