export { CategoryQuestions } from './CategoryQuestions';
export { FrequentQuestions } from './FrequentQuestions';
export { QuestionAnswer } from './QuestionAnswer';
