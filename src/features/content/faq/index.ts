export { QuestionsInfo } from './QuestionsInfo';
export { useHowVelariWorks } from './useHowVelariWorks';
