export { exposeNavigation } from '../simulator/navigation';
