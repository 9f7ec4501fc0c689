export { BackButtonRing as SuggestedGoBackButton } from './BackButtonRing';
