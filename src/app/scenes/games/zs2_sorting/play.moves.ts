export { default } from '../sortingBase/play.moves';
