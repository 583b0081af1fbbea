export { accounts } from './accounts/handlers';
