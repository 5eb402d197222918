export type { ClubPoint, QuestionInfo } from './clubInfo';
export { QuestionsInfo } from './QuestionsInfo';
export { FAQService } from './service';
export { useHowVelariWorks } from './useHowVelariWorks';
