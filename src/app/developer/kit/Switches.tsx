/*
 * Shows the switch in three sizes and four themes, and two segment controls below. All the
 * switches share one value and both segment controls share one index, so a change to one sample
 * moves the others along with it.
 */
import { useState } from 'react';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { SegmentControl } from '@/components/switches/SegmentControl';
import { SwitchControl } from '@/components/switches/SwitchControl';
import type { switchThemes } from '@/components/switches/switchThemes';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

/**
 * `Samples` is a component of its own so that its `useIsDarkMode` runs below `BothStyles` and not
 * above it.
 */
const Switches = () => (
  <BothStyles>
    <Samples />
  </BothStyles>
);
export default Switches;

/**
 * `satisfies` checks each name against the keys of `switchThemes` but keeps the literal types, so
 * removing a theme there fails to compile here.
 */
const themes = ['default', 'primary', 'secondary', 'lime'] satisfies (keyof typeof switchThemes)[];

const Samples = () => {
  const isDarkMode = useIsDarkMode();
  const [on, setOn] = useState(true);
  // The second control has two segments, so it shows the remainder: index 2 of the first appears
  // as 2 % 2 = 0. A choice made in the second sets the first to 0 or 1.
  const [selected, setSelected] = useState(1);
  return (
    <>
      {(['large', 'medium', 'small'] as const).map((size) => (
        <KitGroup key={size} title={size}>
          {themes.map((theme) => (
            <SwitchControl
              key={theme}
              aria-label={`${size}, ${theme}`}
              on={on}
              onChange={setOn}
              size={size}
              theme={theme}
              rounded={size === 'small'}
            />
          ))}
        </KitGroup>
      ))}
      <KitGroup title="Segments">
        <SegmentControl
          segments={['Clips', 'Shows', 'Reviews']}
          selectedIndex={selected}
          onSelectedIndexChange={setSelected}
          isDarkMode={isDarkMode}
          rounded
          style={{ width: '100%', maxWidth: 420 }}
        />
        <SegmentControl
          segments={['Delivery', 'Pickup']}
          selectedIndex={selected % 2}
          onSelectedIndexChange={setSelected}
          style={{ width: 260, height: 42 }}
          sliderStyle={{ backgroundColor: '#000' }}
          textStyle={{ color: '#000' }}
          activeTextStyle={{ color: '#fff' }}
        />
      </KitGroup>
    </>
  );
};
