export { HowToObtainPoints } from './HowToObtainPoints';
export { HowVelariWorks } from './HowVelariWorks';
export { WelcomeVelariScreen } from './WelcomeVelariScreen';
