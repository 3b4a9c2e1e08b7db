import { testTour } from './tour';

testTour(2);
