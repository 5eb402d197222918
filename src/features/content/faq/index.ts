export type { ClubPoint, QuestionInfo } from './clubInfo';
export { QuestionsInfo } from './QuestionsInfo';
export { FAQService } from './service';
export { faqSlice } from './slice';
export { useHowVelariWorks } from './useHowVelariWorks';
