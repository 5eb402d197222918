export { QuestionsInfo } from './faq/QuestionsInfo';
