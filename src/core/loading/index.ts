export { follow } from './follow';
export { dataOf, type Load, loadOf } from './load';
export { useLoad } from './useLoad';
