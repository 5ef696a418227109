import { readChannels } from './readTable'

/**
 * A channel: # number | name | genre | rights (c catch-up, s start-over, r recording, t trick-play) | typeface,
 * mark and two colours of its logo | description | age rating (optional).
 *
 * Then one line per show: title | when | minutes | genre | scene and light of its picture, or none | age | text | episodes.
 * When: at clock times, or in dayparts: b breakfast, m morning, d day, e early evening, p prime time, n night.
 * "+film" and "+series" lines take titles from the film and series lists, "+from" repeats other channels' shows.
 */
export const CHANNELS = readChannels(`
# 1 | Lumo One | General | csrt | interBold disc #ff5a3c #ffffff | The first channel in the house: news at seven, a good film on Sunday.
Good Morning, Everyone | 06:00 | 180 | Magazine | studio dawn | 0 | Breakfast with the day’s news, the weather at the coast and one guest who got up too early. | The Baker; The Beekeeper; The Ferry Captain; The School Band
One at Noon | 12:00 | 30 | News | studio ice | 0 | The news at midday with reports from the regions. |
The Market Square | md | 50 | Magazine | feast gold | 0 | Live from a different town square every day, between the cheese and the flowers. | Asparagus and Old Bicycles; The Clock Tower; A Wedding at Ten; Second-Hand Books
Doctor Lindqvist Is In | de | 45 | Drama | room ice | 7 | A country practice, a stubborn doctor and a waiting room that knows everything first. | House Calls; The Broken Arm; A Second Opinion; Night Duty; The Locum; Fever
Seven O’Clock News | 19:00 | 30 | News | studio night | 0 | What happened today, and what it means tomorrow. |
The Weather Tonight | 19:30 | 10 | News | aurora ice | 0 | Wind, rain and everything between. |
Saturday in the Big Hall | Sat 20:15 | 120 | Entertainment | stage neon | 0 | Music, guests and an audience that is allowed to join in. | The Harvest Show; Songs from the Road; Young Voices; The Great Duet
The Long Table | 22:45 | 60 | Talk | table dusk | 7 | Six strangers, one dinner, no subject off the menu. | On Money; On Leaving Home; On Luck; On Getting Older; On First Jobs
+series | ep | The Ferry to Sandholm; Harlan & Daughters
+film | pn | Drama, Comedy, Romance
+from | bmd | 40, 41, 56, 42

# 2 | Lumo Two | Culture | csrt | instrument plain #f3e9d2 #e2a33b | Theatre, ideas and the films other channels are afraid of.
The Reading Room | mn | 45 | Culture | library ochre | 0 | Two critics, one novelist and a pile of books that has to be smaller by the end. | Winter Novels; Letters; The Debut; Poems for Trains
Open Rehearsal | de | 60 | Music | violin rose | 0 | A whole hour in a rehearsal room, from the first wrong note to the last right one. | The String Quartet; The Chorus; The Piano Competition; The Ballet Class
Houses with a Past | md | 45 | Documentary | key ochre | 0 | An architect knocks on old doors and asks who used to live there. | The Customs House; The Glass Villa; The Schoolhouse; The Observatory; The Spa
The Small Museum | me | 30 | Documentary | arches gold | 0 | One curator, one object, half an hour. | The Barometer; A Sailor’s Shoe; The Blue Plate; The First Typewriter
Late Talk with Vera Olin | pn | 50 | Talk | teacup noir | 12 | One guest, one lamp and no clock. | The Conductor; The Judge; The Goalkeeper; The Nun
+film | pn | History, Documentary, Music, Drama
+series | p | The Physician of Vell; Tall Trees
+from | bmden | 57, 42, 61, 43

# 3 | Halden | Drama | csrt | serif underline #ffffff #d94f4f | Home of the long story: drama every night, and again at the weekend.
Kestrel Hill | md | 45 | Drama | mountains spring | 7 | Three farming families share one valley, one well and one bad winter. | The Fence; Spring Market; An Old Debt; The New Vet; Hay; First Frost; The Well
The Night Ward | dn | 50 | Drama | facade night | 12 | Doctors, porters and patients between eleven and six. | Admissions; Bed Nine; Power Cut; The Visitor; Handover; Six in the Morning
Letters from the Quarter | de | 40 | Drama | street dusk | 7 | A letter-writer at the old market puts other people’s feelings into words. | To My Landlord; An Apology; To Whom It May Concern; A Proposal
+series | epdn | The Ferry to Sandholm; The Physician of Vell; Cold Harbour Division; The Salt Line; Overtime
+film | pn | Drama, Romance, Mystery
+from | bm | 5, 8

# 4 | Bright | Entertainment | csrt | baloo disc #ffd23f #1d2b53 | Quiz shows, big prizes and bigger laughs.
Right on the Button | mde | 45 | Game show | studio neon | 0 | Three contestants, ninety questions and a buzzer with a mind of its own. | Round One; Semi-Final; Teachers’ Week; Siblings; Champions
What Is It Worth? | md | 40 | Game show | key gold | 0 | Viewers bring what they found in the attic. The experts guess, and so may you. | Clocks; Toy Trains; Grandmother’s Ring; The Painting
The Big Little Choir | ep | 75 | Entertainment | stage candy | 0 | Ten villages, ten choirs, one very small bus. | Auditions; The First Concert; Harmony; The Final
Dance the Week Away | p | 90 | Entertainment | feast neon | 0 | Nurses, bakers and tram drivers learn a new dance in five days. | Tango; Foxtrot; The Polka; Rumba
Two Left Feet | en | 30 | Comedy | stage crimson | 7 | A dance school with no dancers, run by a man who can’t say no. | The Audition; The Mirror; Sprung Floor; Opening Night; The Inspector
Laugh Lines | pn | 45 | Comedy | stage dusk | 12 | New comedians, old jokes and the other way round. | Night One; Out of Town; The Late Show; Home Crowd
+series | e | Three Rooms, One Kitchen
+film | pn | Comedy, Family
+from | bm | 6, 52

# 5 | Ostra | Series | csrt | unboundedBold plain #7ae0d0 #7ae0d0 | One story after another, never in the wrong order.
The Pharmacist | md | 45 | Mystery | street fog | 12 | She knows what everyone in town is taking, and therefore what they are hiding. | Drops; The Wrong Dose; Poppy; Night Bell; Side Effects
Port Authority | dn | 45 | Crime | harbour night | 12 | Smugglers, stowaways and forms in triplicate. | Tide Tables; The Stowaway; Pier Six; Quarantine; Rough Water
The Summer School | de | 40 | Drama | garden spring | 7 | Eight weeks, one old manor and a class that nobody else would teach. | Arrivals; The Boathouse; Letters Home; Midsummer; Last Bell
+series | bmdepn | Cold Harbour Division; Marrow & Pike; Station Kepra; Nightbus 61; The Salt Line; Harlan & Daughters; Overtime; Three Rooms, One Kitchen

# 6 | Tandem | Lifestyle | csrt | fraunces ring #ff8fa3 #ffffff | Real people, real homes, and what happens when they swap.
Change of Address | mde | 50 | Reality | suitcase spring | 0 | Two families trade houses for a week and read each other’s recipes. | City and Farm; Lighthouse and Loft; Twins; The Caravan
First Day on the Job | dep | 45 | Reality | city dawn | 0 | Everyone starts somewhere. Cameras follow one beginner from the first coffee to the last bus. | The Tram Driver; The Zookeeper; The Midwife; The Stonemason
Mending Club | md | 30 | Lifestyle | room gold | 0 | Toasters, teddy bears and friendships repaired. | The Radio; The Rocking Horse; The Accordion; Zip and Button
Matchmakers | p | 60 | Reality | feast rose | 7 | Grandmothers choose the partners. The grandchildren choose the restaurant. | Coffee and Cake; The Boat Trip; Meet the Aunts; Yes or No
Moving Day | en | 40 | Reality | suitcase dawn | 0 | Everything a life needs fits into one van. Or doesn’t. | Fourth Floor; Over the Border; The Piano; Just Us Two
+film | pn | Romance, Comedy
+from | bmn | 55, 56, 4

# 7 | Plaza | General | csr | marcellus block #ffffff #2d6cdf | Everyday company: soaps, courts and call-ins.
Plaza Morning | 06:30 | 150 | Magazine | studio gold | 0 | Headlines, horoscopes and a kitchen that starts at six. | Monday Soup; Plants; Your Letters; Weekend Plans
Number Four, Linden Street | mde | 30 | Drama | facade spring | 7 | One house, five floors and no secrets for longer than an episode. | The Wet Ceiling; A Pram in the Hall; New Name on the Bell; The Spare Key; Laundry Day; The Aunt
People’s Court of Small Things | de | 40 | Reality | arches ice | 0 | Hedges, borrowed ladders and a judge with endless patience. | The Hedge; The Ladder; The Loud Parrot; Shared Garage
The Evening Call | 18:00 | 60 | Talk | studio dusk | 7 | Viewers ring, an expert answers, and the nation listens in. | Sleep; Neighbours; Pets; Savings
+film | pn | Comedy, Crime, Romance
+series | p | Marrow & Pike
+from | bmdn | 4, 6, 55

# 8 | Redwing | Action | csrt | anton slash #ff3b30 #ffffff | Chases, cliffs and a hero with a plan. More or less.
Mountain Rescue 7 | mde | 45 | Drama | mountains storm | 7 | A helicopter crew, a difficult pass and never enough light. | The North Face; Fog; Two Climbers; Rope; Last Fuel
Salvage | dn | 45 | Documentary | sea storm | 7 | The tugboats nobody calls until it is almost too late. | The Ore Ship; Anchor; Listing; A Long Tow
Getaway | ep | 50 | Crime | road crimson | 12 | A driver for hire, a new town every week and one rule: no passengers. | The Passenger; Detour; Cash Only; Red Light; Full Tank
+film | dpn | Thriller, Adventure, Crime
+from | bm | 33, 44

# 10 | Pulse | News | cs | interBold bars #ff453a #ffffff | News around the clock, on the hour and on the spot.
Pulse Now | bmdepn | 30 | News | studio crimson | 0 | The news of the last hour, live from the newsroom. |
Pulse Live | bmdepn | 60 | News | studio night | 0 | Live pictures, live questions and the people who were there. |
The Briefing | bep | 30 | News | city night | 0 | Three stories, ten minutes each. |
On the Ground | dpn | 30 | News | street fog | 12 | Reporters and what never fits into the headline. | The Border Bridge; Harvest without Hands; After the Flood; The Last Clinic
Front Pages | bn | 15 | News | board ice | 0 | Tomorrow’s papers, read tonight. |

# 11 | Compass | News | cs | marcellus ring #9fd3ff #ffffff | The world from every side of the map.
World Today | bmdepn | 45 | News | orbits ice | 0 | Correspondents on five continents, one conversation. |
Crossings | dpn | 30 | Documentary | harbour dawn | 7 | Ports, passes and the people who keep them open. | The Strait; Night Market; The Customs Dog; Mountain Pass
Dispatches | mepn | 45 | Documentary | desert dusk | 12 | Long reports from places that have dropped out of the news. | The Salt Farmers; A Town without Water; The Radio Teacher; Return
The Interpreter | dn | 30 | Talk | teacup fog | 0 | One foreign word, one guest and a great deal of coffee. | Home; Debt; Honour; Weekend

# 12 | Ledger | Business | cs | josefin bars #3ddc97 #ffffff | Markets, makers and money, in plain words.
Opening Bell | 08:30 | 60 | Business | city dawn | 0 | What moved overnight and who noticed first. |
Made Here | mdn | 30 | Business | viaduct gold | 0 | A factory, its people and the thing they make better than anyone. | Pencils; Ball Bearings; Bells; Wool; Glass Eyes
The Close | 17:30 | 45 | Business | city dusk | 0 | The day on the exchanges, without the shouting. |
Small Firm, Big Week | pdn | 45 | Business | room dawn | 0 | Seven days in a company with fewer people than chairs. | The Ice Cream Van; The Print Shop; The Ferry Company; The Brewery
Pension Talk | dn | 30 | Business | clock moss | 0 | Questions about later, answered now. | Thirty Years to Go; Houses; Fees; The Letter
+from | men | 57, 43

# 14 | Forum | Debate | c | instrument split #ffffff #8ea0ff | Parliament live, and the argument afterwards.
Parliament Live | 09:30 | 180 | News | arches ice | 0 | The sitting in full, with names, votes and the occasional joke. |
Question Hour | 18:00 | 60 | Talk | studio ice | 0 | A hall full of citizens and three politicians without notes. | Housing; Railways; Schools; Water
The Other Side | pn | 50 | Talk | board dusk | 0 | Two people who disagree completely have to cook together. | Borders; Cars; Tradition; Taxes
The Joint Committee on Harbours, Ferries, Lighthouses and the Weather Over All of Them | mden | 60 | Debate | harbour fog | 0 | Forty-one members, nineteen agenda items and a chairwoman with a very small bell. Item one is the minutes of the last meeting, which are disputed. Items two to seven concern the colour of buoys. Under item eight the member for Sandholm will ask, for the ninth time, why the ferry turns back in fog when fog is what the foghorn is for. After a short break there are statements on gulls, a report on the cost of rope, a film about knots and the vote on the lighthouse at Gull Point, which has been put off since spring because nobody can find the key. Any other business follows, and there is always other business. | Buoys; Gulls; Rope; The Key
How a Law Is Made | bn | 30 | Documentary | library fog | 0 | From the first idea to the last comma. | The Committee; The Amendment; The Vote; The Signature
+from | mden | 11, 42

# 20 | Lantern Cinema | Movies | sr | serif flame #ffb84d #ffffff | A film for every evening, uncut and without a break.
+film | bmdepn | Drama, Thriller, Science Fiction, Adventure, Comedy, Romance
The Projection Room | e | 25 | Magazine | stage ochre | 0 | What is new, what is old and what you should not have missed. | Sets; Costumes; The Stunt Driver; First Films

# 21 | Lantern Classics | Movies | csr | yeseva flame #e9d8a6 #ffffff | The films your parents fell in love to.
+film | bmdepn | History, Drama, Romance, Music

# 22 | Velvet | Movies | csr | abril plain #ffb3c6 #ffb3c6 | Love stories, from the first look to the last page.
+film | bmdepn | Romance, Comedy, Drama
Love, Anyway | md | 45 | Drama | garden dusk | 7 | A wedding planner who has stopped believing in it, one bouquet at a time. | The Guest List; Rain Plan; The Ex; The Ring; Table Nine

# 23 | Midnight Reel | Movies | sr | gothic slash #d7263d #ffffff | Films that are better with the lights on.
+film | bmdepn | Thriller, Horror, Mystery, Crime, Science Fiction

# 24 | Northlight Premiere | Movies | sr | unbounded star #b9e6ff #ffffff | This year’s films before anyone else has them.
+film | bmdepn | Science Fiction, Fantasy, Adventure, Thriller

# 30 | Arena 1 | Sport | csrt | anton disc #00c2ff #ffffff | Football, handball and everything with a final whistle.
Kick-Off | 19:00 | 60 | Sport | stadium ice | 0 | Line-ups, injuries and the view from the bench. |
League Football | 15:30 | 120 | Sport | stadium night | 0 | Full match with commentary and half-time studio. | Harbour Town – Kestrel United; Varga – Sandholm; Orsa Rovers – Lindenau; Halden – Port Salva
Match of the Evening | 20:00 | 135 | Sport | stadium teal | 0 | The top match of the day, live. | Port Salva – Harbour Town; Kestrel United – Varga; Lindenau – Halden
Handball Arena | md | 100 | Sport | stadium gold | 0 | Sixty fast minutes and what came before them. | Women’s Cup; Derby; Quarter-Final
Third Half | pn | 50 | Sport | studio teal | 0 | The goals again, and the people who let them in. | Round Eleven; Round Twelve; Cup Week
The Ground | mdn | 30 | Documentary | stadium dawn | 0 | Small clubs and the people who mow their lawns. | The Slope; The Island Pitch; Sunday Side; Night Watch
+series | n | Overtime
+from | bmde | 31, 33

# 31 | Arena 2 | Sport | csrt | anton disc #ffd400 #101820 | Tennis, athletics and the sports you will love next.
Centre Court | 11:00 | 150 | Sport | stadium spring | 0 | Live tennis from the first ball. | Day One; Last Sixteen; Quarter-Finals; Final
Athletics Night | 20:00 | 150 | Sport | stadium dusk | 0 | Track and field under lights. | Indoor Meeting; Relays; Long Distance
Swim, Run, Repeat | bmn | 45 | Documentary | sea spring | 0 | Amateurs on the way to their first triathlon. | Cold Water; Flat Tyre; Race Day
Curling, Calmly Explained | den | 60 | Sport | aurora ice | 0 | The quietest loud sport in the world. | The Stone; The Broom; The Last End
Chess Evening | en | 60 | Sport | board night | 0 | Two players, one board and commentary that makes it thrilling. | Endgames; The Sicilian; Blitz
+from | mdpn | 33, 30

# 32 | Arena Multiview | Sport | cs | anton grid #00c2ff #ffd400 | All matches at once: four pictures, your choice.
Matchday Multiview | dep | 150 | Sport | stadium neon | 0 | Four grounds side by side. Pick the match you want to hear. |
Goal Alert | bmn | 60 | Sport | stadium dusk | 0 | Every goal of the round, one after another. |
Tactics Board | mn | 45 | Sport | board teal | 0 | The same attack from four angles. | The Corner; The Counter; The Back Three
+from | den | 30, 31

# 33 | Velo | Sport | csrt | josefin wave #b8f35a #ffffff | Two wheels, thin air and wide roads.
Stage Live | 13:00 | 210 | Sport | race gold | 0 | From the flag to the finish, every kilometre. | Stage 4: Kestrel Pass; Stage 5: The Coast Road; Stage 6: Time Trial
The Breakaway | 18:00 22:00 | 60 | Sport | race dusk | 0 | The decisive hour of the day’s stage. | The Climb; Crosswinds; Sprint
Gravel Letters | bpn | 45 | Documentary | road dawn | 0 | Long rides on small roads, with a notebook. | To the Lighthouse; The Old Border; Three Rivers
Workshop | be | 30 | Lifestyle | room teal | 0 | Chains, spokes and good advice. | True Wheels; Winter Bike; The Squeak
Mountain Stages of the Past | pn | 90 | Sport | mountains gold | 0 | Great days in the high passes, seen again. | The Snow Stage; Alone at the Front; The Duel
+from | mde | 30

# 40 | Terra | Nature | csrt | marcellus leaf #7bd389 #ffffff | The living planet, at its own speed.
The Heron’s Year | mdep | 50 | Nature | forest dawn | 0 | Twelve months on one riverbank. | Ice; Nest; Flood; Flight
Giants | dep | 50 | Nature | underwater teal | 0 | The largest animals alive and the smallest things they depend on. | Blue; The Elephant Path; Krill; The Old Tortoise
Night Meadow | pn | 45 | Nature | moth night | 0 | What moves when the lights are out. | Moths; The Badger; Owl Hour; Dew
Weather Makers | md | 45 | Science | aurora teal | 0 | How forests, oceans and mountains make the sky. | Monsoon; The Cloud Forest; Jet Stream; Dust
Ranger Station | me | 40 | Documentary | mountains moss | 0 | Four rangers, nine thousand square kilometres. | Tracks; The Orphan; Fire Season; Counting Wolves
+series | n | Tall Trees
+film | n | Documentary
+from | b | 44, 41

# 41 | Atlas | Travel | csrt | josefin ring #ffc857 #ffffff | Somewhere else, every half hour.
Slow Train South | mdep | 50 | Travel | viaduct gold | 0 | A journey by local trains, with long stops and good soup. | The Border Station; Olive Country; The Night Connection; End of the Line
Ten Streets | bde | 30 | Travel | street dawn | 0 | A city in ten streets, chosen by people who sweep them. | The Old Port; Seven Hills; The Canal City; Lantern Quarter
Island Ferry | mpn | 45 | Travel | sea spring | 0 | Whoever lives at the other end of the timetable. | The Goat Island; Saint Brannic; The Salt Isles; Half an Island
Rooms with a View | en | 30 | Travel | room gold | 0 | Small hotels and the families who run them. | The Monastery; The Signal Box; The Treehouse; Above the Clouds
+series | pn | The Cartographers
+from | md | 40, 56

# 42 | Chronicle | History | csrt | marcellus underline #d9b26f #ffffff | The past, with the dust blown off.
Castles from the Inside | mde | 50 | History | crown gold | 0 | Kitchens, cellars and the people who never had their portrait painted. | The Cook; The Falconer; The Laundry; The Locksmith
The Day Before | pd | 50 | History | clock noir | 7 | Twenty-four hours before history was made. | Before the Treaty; Before the Crossing; Before the Fire; Before the Vote
Shipwreck Archive | pn | 45 | History | library night | 0 | Divers, ledgers and one very patient archivist. | The Spice Ship; The Mail Boat; The Bell; Ballast
Roads of the Empire | md | 45 | History | road ochre | 0 | On foot along the oldest highways. | Milestones; The Pass; Salt; The Bridge Builders
+film | pn | History
+from | be | 57, 41

# 43 | Quanta | Science | csrt | unbounded grid #9b8cff #ffffff | Big questions, small particles.
How It Holds Together | mde | 45 | Science | viaduct ice | 0 | Bridges, eggshells and other good ideas. | Arches; Glue; Knots; Shells
The Night Observatory | pn | 50 | Science | aurora violet | 0 | A year with the people who look up for a living. | First Light; The Comet Desk; Dark Sky; The Long Exposure
Body of Evidence | dp | 45 | Science | orbits rose | 7 | What one drop of blood can tell. | Sleep; Iron; Memory; Pain
Failed Experiments | epn | 30 | Science | orbits neon | 0 | Great scientists and their most instructive disasters. | The Cold Engine; The Wrong Star; Ninety-Nine Mice
Numbers, Please | bmn | 30 | Science | clock violet | 0 | Mathematics for people who left the room. | Zero; Queues; Infinity; The Coin
+film | n | Science Fiction
+from | de | 40, 44

# 44 | Deepwater | Nature | csr | josefin wave #5fd4ff #ffffff | Everything below the surface.
Reef Diary | bmde | 45 | Nature | underwater spring | 0 | One reef, one year, two thousand species. | Cleaner Shrimp; The Octopus Garden; Spawning Night; Bleach
Lighthouse Keepers | mep | 45 | Documentary | lighthouse dusk | 0 | The last of a calling, and the view from the top. | The Lamp; Fog; Supplies; Alone Together
Cold Currents | dpn | 50 | Nature | underwater ice | 0 | Expeditions to water nobody swims in. | Under the Shelf; The Trench; Whale Fall
Harbour Masters | den | 40 | Documentary | harbour fog | 0 | They know every ship by the sound of it. | The Pilot Boat; Low Tide; The Big One
+from | d | 40

# 50 | Pebble | Kids | csr | baloo disc #ff9ecf #ffffff | For the very small, until bedtime.
Button and Bo | bmde | 15 | Animation | balloon candy | 0 | A button, a sock and the great wide bedroom. | Under the Bed; The Loud Vacuum; A Hole!; Goodnight, Lamp; Rainy Window
The Counting Ducks | bmde | 10 | Animation | sea candy | 0 | Seven ducks. Or is it eight? | One Is Missing; Two by Two; The Big Puddle
Sing It with Sofie | bmd | 20 | Kids | stage candy | 0 | A guitar, a hat full of rhymes and dancing where you stand. | Wheels; Hands; The Elephant Song; Colours
Tractor Tom’s Cousin Tina | mde | 15 | Animation | village candy | 0 | She can lift a barn. She is afraid of hens. | Mud; The Parade; Snow Plough; Hay Day
Pillow Stories | 18:45 19:45 | 15 | Kids | room violet | 0 | A story, a yawn and lights out. | The Moon’s Coat; The Slow Snail; Three Blankets

# 51 | Kite | Kids | csrt | brush slash #42d6a4 #ffffff | Adventures for everyone who can tie their own shoes.
Captain Cardboard | bmde | 25 | Animation | balloon dawn | 0 | Anything can be a spaceship if the box is big enough. | The Fridge Box; Tape!; The Wet Planet; Return to Sender
Class 4B Investigates | mde | 30 | Kids | facade candy | 0 | The biggest mysteries are usually in the cloakroom. | The Missing Lunch; Who Is Mr X?; The Ghost in the Gym; Lost Glove
Zoo Next Door | mde | 25 | Kids | garden candy | 0 | Feeding time, bath time and one escape per week. | The Penguins Move; Giraffe, Sit; The Vet; Otters!
How Big Is a Whale? | bde | 20 | Science | underwater candy | 0 | Questions from children, answers from people who had to look them up. | Why Is Snow White?; Do Fish Sleep?; Who Invented Monday?
+series | mde | The Clockwork Garden
+film | ep | Family, Animation
+from | bm | 50

# 52 | Comet | Teens | csrt | unboundedBold star #ff5fd2 #ffffff | Loud, late and mostly harmless.
Skate Park 16 | mde | 30 | Drama | city neon | 7 | Four friends, one ramp and the council’s bulldozer. | The Plan; Broken Deck; The Rival; Last Summer
Band in a Week | dep | 45 | Music | stage neon | 0 | Five strangers, seven days, one gig. | The Singer; The Name; The Fight; The Gig
Prank Court | ep | 30 | Comedy | studio candy | 7 | You did it. Now defend it. | The Foam; The Cow; Four Hundred Balloons
Game Night Live | pn | 60 | Entertainment | studio neon | 7 | Two teams, one sofa and a very large scoreboard. | Retro; Speedrun; Co-op; Finals
+series | pn | Nightbus 61; Three Rooms, One Kitchen
+film | pn | Science Fiction, Comedy, Adventure
+from | bm | 51

# 55 | Hearth | Home | csrt | fraunces ring #f4a261 #ffffff | Houses, gardens and the pleasure of doing it yourself.
The Quiet Garden | bmde | 40 | Garden | garden spring | 0 | A gardener who talks less than her roses. | Hedges; Bulbs; The Pond; Compost; Winter Light
One Room at a Time | mdep | 45 | Home | room gold | 0 | Small budgets, old walls and one surprise behind the wallpaper. | The Kitchen; The Box Room; The Stairs; The Attic
Barn to Home | dpn | 50 | Home | village moss | 0 | They bought a ruin. Then they looked at the roof. | Foundations; The Oak Beam; Windows; Moving In
The Woodworker | en | 30 | Crafts | forest gold | 0 | A chair begins as a tree and a good mood. | The Stool; Dovetails; A Boat for Ida; The Table
+from | n | 56, 57

# 56 | Saffron | Food | csrt | abril flame #ffb703 #ffffff | Good food, from field to last crumb.
Soup of the Day | bmd | 30 | Food | table moss | 0 | One pot, one cook, one good story. | Leek and Potato; Fish and Fennel; Sour Cherry; Beetroot; Bread Soup
Grandmothers Know | mde | 40 | Food | teacup ochre | 0 | The recipes that were never written down. | Dumplings; Plum Jam; Sunday Roast; Pickles; Poppy Seed
The Pass | ep | 60 | Food | table night | 7 | One Friday night in a serious kitchen, in real time. | Fish Station; The Critic; Short of Two; Dessert
Street Corner | dpn | 30 | Food | feast gold | 0 | The best things to eat while standing up. | Flatbread; Noodles; Fried Fish; Chestnuts
+series | epn | Kitchens of the Coast
+from | bn | 55, 41

# 57 | Atelier | Design | csr | instrument split #ffffff #ff6f59 | Things well made, and the hands that made them.
Form Follows | mdep | 45 | Design | staircase ochre | 0 | The story of an everyday object nobody designed, apparently. | The Chair; The Zip; The Teapot; The Road Sign
The Dress Archive | dep | 45 | Design | mask rose | 0 | Eleven thousand dresses and a curator with cold hands. | Silk; The Blue Coat; Dancing Shoes; Mourning
Letters Made of Lead | bmn | 30 | Crafts | board ochre | 0 | In one of the last printing shops, every word weighs something. | Capitals; The Poster; The Wedding Card
Concrete, with Love | pn | 50 | Architecture | staircase fog | 0 | Unloved buildings and those who live in them. | The Car Park; The Town Hall; The Tower; The Pool
+from | bd | 55, 42

# 60 | Loud | Music | cs | anton bars #ff2e63 #ffffff | New music first, at full volume.
Fresh Cuts | bmden | 60 | Music | soundBloom neon | 0 | The newest songs before your friends know them. |
Loud Live | 20:00 23:00 | 90 | Music | stage neon | 7 | Concerts in full, from the first row. | Paper Tigers; Nova Quist; The Evening Standards; Marrow Street Brass
Top Forty, Bottom Up | mde | 120 | Music | soundBloom candy | 0 | The charts, starting with the underdogs. |
Studio B | en | 30 | Music | stage violet | 0 | One band, one room, one take. | Nova Quist; Low Harbour; Juniper Lane; The Kettles
+from | pn | 61

# 61 | Nocturne | Music | csrt | instrument wave #c9b6ff #ffffff | Concert halls, jazz cellars and late hours.
The Morning Concert | 07:00 | 90 | Music | piano gold | 0 | Chamber music with the first coffee. | Piano Trios; Songs; Winds; Late Quartets
Great Halls | 20:00 | 120 | Music | violin gold | 0 | An orchestra, a soloist and the sound of a full house. | The New World; Winter Journey; Night Music; The Fifth
Cellar Sessions | pn | 60 | Music | piano noir | 0 | Jazz below street level. | The Olsen Trio; Brass at Midnight; Vera Sings; Two Pianos
Conductors at Work | dn | 50 | Documentary | violin dusk | 0 | What the left hand is for. | The First Rehearsal; Silence; Tempo
+from | bmde | 2, 60

# 62 | Festival Multiview | Music | cs | baloo grid #ffb347 #ff5fa2 | Four stages, one weekend, your ears decide.
Four Stages Live | dep | 180 | Music | feast neon | 0 | The whole festival at once: main stage, tent, hill and quay. |
Festival Diary | bmn | 60 | Music | feast dusk | 0 | Mud, music and the morning after. | Arrival; Day One; Day Two; Tents Down
Unplugged on the Hill | mn | 45 | Music | mountains dusk | 0 | Songs with a view and no electricity. | Juniper Lane; Tomas and the Birds; Low Harbour
+from | dep | 60, 61

# 63 | Stillwater | Slow | c | josefin underline #a8dadc #ffffff | Trains, tides and log fires, in full length.
Night Train, Driver’s View | bnp | 300 | Slow | viaduct night | 0 | Five hours of track, snow and signals, without a word. | To the Coast; Over the Pass; Into the Morning
High Tide, Low Tide | md | 240 | Slow | sea fog | 0 | A bay fills and empties. |
Log Fire | ep | 180 | Slow | room gold | 0 | Birch, then oak. |
The Loom | dn | 120 | Slow | garden ochre | 0 | A carpet grows by a hand’s breadth. |

# 70 | Coast Today | Regional | c | interBold wave #48cae4 #ffffff | News and neighbours from the harbour towns.
Coast at Six | 18:00 | 30 | News | lighthouse dawn | 0 | What happened between the dunes and the ring road. |
Fish Auction Live | 05:30 | 60 | Regional | none | 0 | Today’s catch and what it fetched. |
Boats and People | mdp | 45 | Regional | sea gold | 0 | Every boat has a name, and every name a reason. | The Hopeful; Aunt Agnes; Number 61; The Late Mr Lund
Dune Walks | mdp | 30 | Regional | desert spring | 0 | A biologist, a dog and whatever the tide left. | Amber; Seal Pup; Storm Line; Bird Ringers
+from | bmd | 71, 44, 41

# 71 | Uplands | Regional | c | serif leaf #95d5b2 #ffffff | Life above eight hundred metres.
Valley News | 18:30 | 30 | News | village dawn | 0 | Roads, snow and council meetings. |
The Alpine Dairy | bmd | 45 | Regional | mountains spring | 0 | Cows go up, cheese comes down. | The Climb; First Milk; Thunder; The Way Home
Brass Band Sunday | dp | 60 | Regional | feast spring | 0 | Every village has one. Every week we visit the loudest. | Upper Varga; Kestrel; Saint Ann’s; Lindenau
Hut to Hut | mdp | 45 | Regional | mountains dawn | 0 | Five days on foot with someone who lives there. | The Ridge; Blueberries; The Old Border; Last Light
+from | bde | 70, 40, 33

# 72 | Capital | Regional | cs | gothic block #ffffff #f72585 | The city that is never finished.
Capital Tonight | 18:00 22:00 | 45 | News | city night | 0 | What the city argued about today. |
The Six Thirty Tram | bmd | 45 | Regional | street dawn | 0 | One tram, one line, one conversation per stop. | Opera; University; Docks; Hospital; Terminus
Rooftops | depn | 30 | Regional | city gold | 0 | Bees, gardens and illegal saunas above the fifth floor. | Honey; The Pigeon Man; Swimming; Antennas
Night Mayor | pn | 50 | Regional | city neon | 12 | He is responsible for everything after ten. | Noise; Closing Time; Taxi Rank; New Year
+from | bmdn | 70, 71, 57, 42

# 99 | After Hours | Adult | - | abril plain #e5989b #e5989b | For adults only.
+film | bmdepn | Adult
Candlelight | bmdepn | 45 | Adult | room rose | 18 | Erotic short stories. For adults only. | One; Two; Three; Four

# 105 | Nightfall | Crime | csrt | gothic underline #c9d6ff #d7263d | Dark streets and darker motives. Not for viewers under 16. | 16
The Coroner’s Notebook | bmdepn | 50 | Crime | street noir | 16 | A retired coroner reopens the cases that still keep her awake. | The Lock Keeper; Two Left Gloves; The Empty Pew; Low Water; A Clean Kitchen
Interview Room Three | bmdepn | 45 | Crime | room noir | 16 | One suspect, two detectives and a tape that runs for forty-five minutes. | The Lodger; No Comment; The Twin; The Alibi
+film | bmdepn | Crime, Thriller, Mystery
`)
