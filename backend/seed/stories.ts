/** Long descriptions by product id, some as plain text and some as HTML from the sellers' own shops. */
export const stories: Record<string, string | undefined> = {
  'speckled-mug': `<p>Holds a generous coffee and sits warm in two hands. Each mug is thrown on the wheel, dried for a week and dipped by hand, so the line of the glaze never runs twice the same way.</p>
<ul>
<li><strong>350 ml</strong>, which is one large coffee or two apologies</li>
<li>Safe in the dishwasher, happier by hand</li>
<li>Speckles come from the clay itself and do not wear off</li>
</ul>
<p>Second thoughts? <em>Unused</em> mugs may come home within 14 days.</p>`,
  'skyline-high': `<p>A padded high top with a soft collar, made for standing around talking about shoes. Runs true to size; between two sizes take the larger one.</p>
<table>
<tr><th>US</th><th>EU</th><th>Foot</th></tr>
<tr><td>7</td><td>40</td><td>25 cm</td></tr>
<tr><td>8</td><td>41</td><td>26 cm</td></tr>
<tr><td>9</td><td>42</td><td>27 cm</td></tr>
<tr><td>10</td><td>43</td><td>28 cm</td></tr>
<tr><td>11</td><td>44</td><td>29 cm</td></tr>
</table>
<p>Comes with a second pair of laces in a colour you would not have chosen.</p>`,
  'market-tote': `Heavy canvas with a printed fruit. Carries a melon and its friends.
The seams are sewn twice, the handles three times: we tested them with books, bricks and one patient dog. The small one goes to work, the medium one goes to the market, and both fold flat into a drawer until Saturday.`,
  'marigold-hoodie': `<p>Heavy cotton, brushed inside. It keeps its shape and your secrets.</p>
<h3>How it fits</h3>
<p>Cut straight and a little long. Wren is 1.70 m and wears an M; Marcus is 1.88 m and stole the L.</p>
<h3>How to wash it</h3>
<ol><li>Inside out, cold</li><li>No tumble dryer</li><li>Back on while it is still warm from the sun</li></ol>`,
  'saddle-satchel': `Full-grain leather with a brass clasp. It darkens with the years, as it should.
Inside there is room for a laptop of 13 inches, a notebook and the letter you have been meaning to answer. The strap has nine holes and one of them is yours. Wipe it with a dry cloth, feed it balm in spring, and hand it on when you have carried it long enough.`,
  'cloud-headphones': `<p>Soft pads, thirty hours, and a fold that fits a coat pocket. Ten minutes on the cable are enough for the way home.</p>
<p><strong>In the box:</strong> headphones, a braided cable, a pouch, and a list of songs that we think about more than we should.</p>`,
};
