export { cue, lifted, setDown, springsUp } from '../../../library/cue.ts';
