import { Colors } from './Colors';

const controls = ':is([role=button],[role=link],[role=tab],[role=switch])';
/** Their focus ring is drawn inside, because the box, bar or chat around them would clip an outer one. */
const choices = ':is([role=radio],[role=checkbox],[role=menuitem],[role=tab],[role=log] [tabindex="0"])';

/** Browsers have no `hitSlop`, so small buttons take presses in an area of at least this width and height. */
const LEAST_TARGET = 24;

/** Highlights the control that is under the mouse or has the keyboard focus. */
const style = document.createElement('style');
style.textContent = `
@media (hover:hover){${controls}:not([aria-disabled=true]):hover{filter:brightness(1.1)}}
${controls}:focus-visible{outline:2px solid ${Colors.LightPurple};outline-offset:2px}
${choices}:focus-visible{outline:2px solid ${Colors.LightPurple};outline-offset:-2px}
[role=button]::before{content:"";position:absolute;inset:min(0px,(100% - ${LEAST_TARGET}px)/2)}`;
document.head.append(style);
