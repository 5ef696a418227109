import { readSeries } from './readTable'

/**
 * One series: title | first year | minutes | genres | scene and light of its picture | access and its age rating,
 * then its synopsis, then per season a line "Season" and its episodes, each with its own sentence.
 */
export const SERIES = readSeries(`
The Ferry to Sandholm | 2021 | 52 | Drama, Mystery | sea teal | base 12
An island of four hundred people, one ferry a day and a schoolteacher who steps off it with someone else’s suitcase.
Season
Low Water: A new teacher arrives on the island, and so does a storm that keeps her there.
The Other Suitcase: Ida opens the wrong bag and finds eleven photographs of the same front door.
Four Hundred Neighbours: At the harvest supper everyone is friendly, and nobody answers a question.
Fog Signal: The ferry turns back without docking. One of its passengers does not.
What the Priest Heard: A confession is kept too well, and a boat shed burns.
Spring Tide: The front door is found at last. It has been painted over.
Season
Winter Timetable: The ferry now runs twice a week, and Ida has stopped waiting for it.
The Boy on the Ice: A child crosses the frozen sound with a message for a man who died in summer.
A Warm Kitchen: Old Marit tells a story that changes every time the kettle boils.
Two Lanterns: The pilots’ code, forgotten for fifty years, is seen again from the headland.
The Vote: The island decides about the bridge, and two brothers about each other.
Landfall: A wreck gives up its cargo, and Sandholm its oldest secret.
Season
The Bridge: On opening day the first car across is a hearse.
Strangers in August: The island has tourists now, and one of them knows Ida’s real name.
The Last Ferry: The old crew makes one more crossing, without lights.
Home Port: Everyone who left comes back for a single night.

Harlan & Daughters | 2022 | 45 | Comedy, Drama | teacup dusk | base 7
A family of undertakers tries to keep the business respectable, solvent and, above all, quiet.
Season
A Quiet Business: The eldest comes home for a funeral and is handed the keys to the hearse.
The Wrong Mr Lund: Two services, two families, one very confused organist.
Flowers on Credit: Bea discovers who has been paying the florist since 1998.
The Competition: A discount funeral chain opens across the road, with balloons.
Long Lunch: The whole staff falls asleep at once, in unfortunate places.
Next of Kin: A stranger arrives to claim a name on the wall.
Season
Under New Management: The youngest has ideas, a loan and a purple van.
Bring Your Own Urn: A potter’s workshop gets out of hand.
The Mayor’s Rehearsal: The mayor would like to hear the speeches in advance.
Rain on the Left Side: An outdoor service, a marching band and one umbrella.
All the Daughters: For the first time in ten years, everybody is at the table.
Season
The Apprentice: He is seventy-one and has always wanted to learn a trade.
Silent Partner: The discount chain makes an offer that is hard to refuse politely.
Good Morning, Mr Harlan: The old man returns from retirement, and from the dead, in that order.
The Long Way Round: One last procession takes in every address that mattered.

Cold Harbour Division | 2020 | 55 | Crime, Thriller | harbour storm | base 16
The smallest police department in the country’s largest port: five officers, no budget and a view of everything that arrives.
Season
Container Eleven: A routine inspection finds a furnished room, still warm.
The Night Crane: A crane operator saw it all, from too far away.
Customs: Someone inside the office is stamping papers for ships that have already sunk.
Dead Freight: The price of a missing cargo rises every hour.
Berth Nine: Lund follows her own informant, and wishes she hadn’t.
High Water Mark: The flood barrier closes with the division on the wrong side of it.
Season
Dry Dock: The division is to be closed in thirty days. It solves more cases than ever.
The Pilot’s Widow: She has kept every tide table, and one of them lies.
Red Flag, White Flag: A strike on the quay hides a robbery, or the other way round.
The Man from Head Office: He brings cake, a new photocopier and a list of names.
Undertow: Two divers go down and three lines come up.
Clear Horizon: On the last day, the oldest case in the cabinet opens itself.
Season
A New Port: Two years later, the harbour has moved and the bodies have not.
Ballast: A retired colleague asks for one small favour.
The Weighbridge: Eleven grams make all the difference.
Slack Tide: For one hour nothing moves in the port, except the murderer.

The Clockwork Garden | 2023 | 24 | Family, Animation | garden candy | base 0
Behind the toy museum there is a garden where everything has to be wound up before breakfast.
Season
The Key under the Snail: Nell finds a key that fits the sunflowers.
The Slow Hare: The hare has lost his spring and is enjoying it very much.
A Bee Called Tuesday: One bee only works on Tuesdays. Today is Wednesday.
The Rusty Knight: He guards the compost heap and would like a promotion.
Rain in the Gears: When the garden gets wet, everyone starts to squeak in harmony.
The Clockmaker’s Birthday: Nobody knows how old he is, so the cake gets all the candles.
The Night Watch: Nell stays up to see what the garden does when no one winds it.
Season
Moles in the Basement: The moles have built a railway, and it is running late.
The Quiet Cuckoo: She would rather not shout the time at people any more.
A Kite with Opinions: It knows exactly where it wants to go.
The Borrowed Moon: The pond has a moon in it that belongs to somebody.
Snow Day: All the keys are frozen, and so the flowers tell stories.
The Biggest Spring: To start the old carousel, everyone has to pull.

Station Kepra | 2024 | 58 | Science Fiction, Drama | space teal | cinema 12
Sixty people keep a relay station running at the edge of the mapped system. For eleven days the messages have been arriving out of order.
Season
Out of Order: The reply comes first. The question arrives on Thursday.
Sixty-One: The morning roll call has one name too many, and everybody knows him.
The Gardener of Deck Four: Lettuce, patience and a very old grudge.
Long Distance: A mother and her son talk across nine hours of silence.
The Mirror Shift: The night crew has been keeping a second log.
Signal Loss: The station goes dark, on purpose, for the first time in its history.
Answer: What has been calling them turns out to be extremely polite.
Season
The Visitors’ Book: A delegation arrives, with luggage and without a ship.
Half Gravity: The station is slowing down, and so are its quarrels.
A Language of Doors: Open, closed and ajar: the doctor learns her first conversation.
Rations: Somebody has been feeding the guests.
The Longest Day: The relief ship is coming. Not everyone wants to be relieved.
Kepra: Where the name comes from, and why it was kept secret.

Three Rooms, One Kitchen | 2021 | 26 | Comedy | facade candy | base 7
Four flatmates, three rooms, one kitchen and a rota that is treated as a work of fiction.
Season
The Rota: Whoever wrote the cleaning plan has left no signature.
Deposit: The landlord is coming, and the wall is not where it was.
The Good Knife: It cuts everything, including friendships.
Guest Mattress: Somebody’s uncle is staying for one night. It is his third.
Boiler: Cold showers turn out to be excellent for honesty.
Moving Out: One of them has found a better place and can’t say it.
Season
Moving In: The new flatmate is perfect. There must be something.
The Cheese: It was there before any of them.
Quiet Hours: The neighbour downstairs keeps a diary, and reads from it.
Birthday, Probably: All the clues point to a party for someone.
Split the Bill: Eleven euros and forty cents destroy the republic.
Sunday: Nothing happens, slowly and beautifully.
Season
The Contract: For the first time, someone reads it.
Sourdough: It has doubled in size again.
Four Keys: One lost key leads back through three years of breakfasts.
The Empty Fridge: A last supper made of mustard, hope and one egg.

The Physician of Vell | 2019 | 60 | History, Drama | arches dusk | cinema 12
In a walled city in 1631, a surgeon’s widow keeps her husband’s practice, his name and his enemies.
Season
The Widow’s Hand: The patients expect a man. They are too ill to argue.
Salt and Vinegar: A fever reaches the tanners’ quarter, and a rumour the palace.
The Anatomy Lesson: A lecture in a locked cellar draws a very distinguished audience.
Saint Anne’s Fair: A tooth puller, a tightrope and a poisoned duke.
The Examination: Four learned doctors have prepared forty questions.
The Gate: The city closes itself off, with the sickness inside.
Season
The Glass Eye: A diplomat with two faces needs a third.
Midwives: They know every secret in Vell, and charge by the hour.
The Duke’s Sleep: He has not closed his eyes for nine days, and neither has the treasury.
A Book of Herbs: Someone is burning libraries one page at a time.
The Apprentice: A gifted girl, a stolen scalpel and a difficult choice.
Thaw: The river opens, and with it the way out.

Overtime | 2022 | 44 | Sport, Drama | stadium night | base 12
One season with a women’s football club that has no ground, no sponsor and no intention of going down.
Season
Pre-Season: Eleven players, nine shirts and a goat on the training pitch.
Away Days: The bus breaks down between two very different defeats.
The Number Ten: She is brilliant, she is late and she is the chairman’s niece.
Clean Sheet: For ninety minutes nothing gets past Bo, on or off the pitch.
Transfer Window: The best offer comes from the worst person.
Derby: Two clubs, one town, and a mother on each bench.
Last Match Day: Everything depends on a result two hundred kilometres away.
Season
Promotion: The new league has floodlights and lawyers.
Injury Time: Doctors say six months. Kim says Sunday.
The Video Analyst: He has watched every match, and has some questions about life.
Cup Run: A replay, a snowstorm and a fish supper for thirty.
The Ground: At last there is a field with their name on it. It slopes.

The Cartographers | 2023 | 50 | Documentary, Adventure | atlas desert | free 0
Six journeys to the last white spots on the map, with the people who call them home.
Season
The Moving River: A river that changes its bed every spring, and the village that follows.
The Forest without Paths: Botanists and hunters draw the same hillside in very different ways.
An Island, Sometimes: It appears at low tide, and has a mayor.
The Roof of the Steppe: Three weeks on horseback to a plateau nobody has measured.
Under the City: Four hundred kilometres of forgotten cellars.
The Edge of the Ice: The coastline has to be redrawn while the ink is wet.
Season
The Salt Lake: A mirror one day, a road the next.
Names: Who decides what a mountain is called.
The Valley of Echoes: Herders who find their way by sound.
The Last Lighthouse Road: A postwoman’s route along a coast that is falling into the sea.

Marrow & Pike | 2020 | 48 | Crime, Comedy | key gold | base 12
She is a disgraced notary, he is an honest burglar. Together they put back what should never have been taken.
Season
Breaking In Is the Easy Part: Returning a stolen clock turns out to need three keys and an alibi.
The Second-Best Bed: A will, a widow and a mattress of unusual weight.
Pike’s Mother: She has always known what he does, and would like to complain about the hours.
A Fair Copy: The forged deed is more honest than the real one.
The Auction: Everybody in the room is bidding with someone else’s money.
House Call: Marrow is robbed, and knows the handwriting.
Season
The Quiet Partner: A third name appears on the office door.
Fire Insurance: Four bakeries, four fires, one excellent alibi.
The Bishop’s Ring: It fits only one finger in the whole diocese.
Safe as Houses: The safe is easy. The house is moving.
Double Entry: Two sets of books, two sets of parents.
Give It Back: The job that started everything, in reverse.

Tall Trees | 2021 | 42 | Documentary | forest moss | free 0
A year with the people who climb, measure, saw, plant and love the oldest trees on the continent.
Season
Winter: The tree surgeon’s oldest patient is nine hundred and four.
Spring: A seed collector works ninety metres above the ground.
Summer: A firewatcher spends one hundred days alone in a tower.
Autumn: The last raftsmen take a winter’s timber down the river.
Season
Roots: What trees tell one another, and who is listening.
Bark: The cork harvest moves north, and a family with it.
Crown: A night in the canopy with the moth counters.
Rings: A violin maker chooses a spruce by knocking.

The Salt Line | 2024 | 54 | Thriller, Drama | desert crimson | cinema 16
A water engineer in a dry province finds that the river on her maps has been sold twice.
Season
Upstream: Leyla Arden’s first day at the water board begins with a locked valve.
The Pump House: An old man has been drawing water for a village that isn’t there.
Evaporation: Eleven million cubic metres have gone missing on paper.
Convoy: Forty tankers leave at night, and thirty-nine arrive.
The Dam Keeper: He has one rule, one rifle and a very good memory.
Flood Plain: The rain comes, exactly where it was not ordered.
Season
Dry Season: The inquiry has begun, and the witnesses have started to travel.
The Buyer: He owns nothing but the right to be first.
Well Number Nine: What lies at the bottom is not water.
Pressure: Leyla’s brother opens the wrong valve for the right reason.
Headwaters: To stop the sale, someone has to find the spring.

Nightbus 61 | 2022 | 30 | Drama, Comedy | city neon | base 12
The same driver, the same route, eleven stops; every night other people’s lives get on and off.
Season
Opera House: A soprano without a coat and a man with two.
University: Exam results are out, and someone is riding in circles.
Old Market: Six crates of lemons need to be somewhere by four.
General Hospital: A new father can’t remember which stop is home.
Tannery Lane: The inspector finally meets the passenger who never pays.
Terminus: For once, the driver stays on after the last stop.
Season
Diversion: The road is closed, and the bus discovers a different town.
Lost Property: A cello, a wedding ring and a very calm tortoise.
Request Stop: Somebody has been ringing the bell and not getting off.
New Year: Everyone on board has a different midnight.
Depot: The sixty-one is to be cancelled. Its passengers get on, all of them.

Kitchens of the Coast | 2023 | 38 | Documentary, Food | table spring | free 0
Two cooks, one small boat and a promise never to eat in the same harbour twice.
Season
Smoke: A fisherman’s wife smokes eels the way her enemies do it.
Salt: Forty metres of drying racks, and one recipe for all of them.
Bread: An island oven is lit once a month, for everybody.
Oil: An argument about olives that has lasted for two hundred years.
Fire: Cooking on the beach with the lighthouse crew.
Sugar: The convent bakes by night and sells by bell.
Season
Shell: Mussels, tides and a grandmother with a stopwatch.
Herbs: What grows on a cliff tastes of holding on.
Rice: A lagoon, a flat boat and the quietest harvest in the world.
Wine: The vineyard that is reached only by rope.

Winter Rules | 2025 | 50 | Mystery, Thriller | suitcase ice | vesper 16
In a ski resort that has had no snow for three years, the guests begin to disappear, one polite note at a time.
Season
No Vacancies: The hotel is empty and fully booked.
The Snow Gun: Somebody has been making it snow on a single grave.
House Rules: The guest book contains tomorrow’s arrivals.
Piste Black: A night descent on grass, by torchlight.
Checkout: The last guest pays for everyone.
Season
High Season: Snow at last, and with it everything that lay underneath.
The Cable Car: Eight people, one cabin and a very long pause.
Avalanche Bulletin: The risk is rated four out of five. So is the cook.
Thaw: The polite notes begin again, in a different hand.

A Year in Small Things | 2024 | 12 | Documentary, Family | garden spring | free 0
Twice a month, twelve minutes on one hedge, one pond and whatever is happening in them.
Season
Frost Feathers: The window of the shed grows a forest overnight.
The Robin’s Round: One bird patrols forty metres of hedge and means every step.
Snowdrops: The first flowers of the year bring their own heating.
Under the Ice: The pond looks asleep from above only.
Frogspawn: Two thousand eggs, and a heron who can count.
The First Bumblebee: A queen looks at eleven mouse holes before she moves in.
Blackthorn Winter: The hedge turns white, and so does the weather.
Moss and Horsehair: A nest is built in nine days from things that nobody missed.
Dawn Chorus: Who sings when, and why the wren has the last word.
Mayflies: Two years in the mud for one afternoon in the air.
Elderflower: Everything with wings comes to lunch.
The Shortest Night: The glow-worms have four hours to find each other.
Dragonfly: It climbs a reed as one animal and leaves as another.
Thunder: The ants knew an hour ago.
Low Pond: The water shrinks, and the neighbours get to know each other.
Thistledown: A goldfinch eats what the wind leaves.
Blackberries: The hedge pays its rent.
Gossamer: Ten thousand spiders move house on one still morning.
Acorns: The jay hides them all and remembers most.
Toadstools: The largest thing in the garden finally shows itself.
Leaf Fall: The hedgehog collects a bed.
Fog: For one day the garden is all ears.
Holly and Ivy: The last open restaurant of the year.
The Longest Night: Under the leaves, next year is ready.

The Pilot Boat | 2023 | 45 | Drama, Mystery | lighthouse noir | vesper 12
A harbour pilot brings in the ships that nobody else will board, and keeps a list of what she sees on them.
Season
Slack Water: A freighter arrives with one more sailor than it left with.
Fog Signal: The horn on the mole is answered from the open sea.
Quarantine: Nobody may leave the ship, and somebody keeps doing so.
Last Line: She is asked to take a vessel out, for the first time in years.
`)
