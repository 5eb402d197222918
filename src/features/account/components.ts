export { MemberStart } from './MemberStart';
