export { exposeNavigation, onSimulatedEdgeSwipe } from '../simulator/navigation';
