import { Colors } from './Colors';

const controls = ':is([role=button],[role=link],[role=tab],[role=switch])';
/** These stand in a box, a bar or a talk, which would cut off a ring around them. */
const choices = ':is([role=radio],[role=checkbox],[role=menuitem],[role=tab],[role=log] [tabindex="0"])';

/** Browsers have no `hitSlop`: a press counts within this many points around a smaller button. */
const LEAST_TARGET = 24;

/** What a finger feels, a mouse and a keyboard must see: which control is under them. */
const style = document.createElement('style');
style.textContent = `
@media (hover:hover){${controls}:not([aria-disabled=true]):hover{filter:brightness(1.1)}}
${controls}:focus-visible{outline:2px solid ${Colors.LightPurple};outline-offset:2px}
${choices}:focus-visible{outline:2px solid ${Colors.LightPurple};outline-offset:-2px}
[role=button]::before{content:"";position:absolute;inset:min(0px,(100% - ${LEAST_TARGET}px)/2)}`;
document.head.append(style);
