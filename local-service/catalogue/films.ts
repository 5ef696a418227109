import { readFilms } from './readTable'

/**
 * One film: title | year | minutes | genres | scene and light of its picture | access (free, base, cinema, rent,
 * rent2, vesper, adult), its age rating and "home" if it is geo-blocked abroad, then its synopsis on the next line.
 */
export const FILMS = readFilms(`
The Keeper of Gull Point | 2023 | 108 | Drama, Mystery | lighthouse storm | base 12
A retired harbour pilot takes the last winter shift at a lighthouse that is to be switched off, and finds a logbook that ends in the middle of a sentence.
Nobody Leaves Marrow Street | 2024 | 116 | Thriller, Crime | street noir | rent2 16
Nine neighbours hear the same scream and tell nine different stories. Inspector Dana Voss has until the morning paper to find the one that is true.
Salt and Honey | 2022 | 101 | Romance, Comedy | garden rose | base 7
A beekeeper and a salt maker inherit one house between them. Neither wants to sell, neither can cook, and the wedding season is about to begin.
The Cartographer’s Daughter | 2021 | 127 | History, Drama | atlas dawn | cinema 12
In 1874 a young woman finishes the map her father was ruined for, crossing a range that the ministry insists does not exist.
The Floor Below | 2024 | 112 | Science Fiction, Thriller | staircase teal | rent 16
A sleep researcher wakes every day one floor lower in a building that has no ground floor. Someone on the stairs has been counting too.
A Spoonful of Trouble | 2023 | 97 | Comedy | table gold | base 7
Two rival canteen cooks must cater a state dinner together after a clerk books them both. The soup survives. Their dignity may not.
Pip and the Paper Moon | 2024 | 84 | Family, Animation | balloon candy | base 0
When the moon is torn by a storm, a small boy with a large pot of glue sets off in a borrowed balloon to mend it before bedtime.
Below the Ice | 2022 | 91 | Documentary | underwater ice | free 0
Three divers spend a season under the frozen bays of the far north, filming whales that nobody has seen winter there before.
Extra Time | 2023 | 104 | Sport, Drama | stadium forest | base 7
A village side reaches the cup quarter-final with a goalkeeper of fifty-one, a borrowed bus and one good pair of gloves.
Blue Hour Quartet | 2021 | 109 | Music, Drama | stage violet | cinema 12
Thirty years after their only record, four musicians who no longer speak agree to play one last evening, each for a different reason.
Meridian | 2025 | 131 | Science Fiction, Adventure | planet mars | rent2 12
The relief crew of a small outpost lands to find supper on the table, the lamps lit and not a single footprint leading away.
Seven Minutes to Varga | 2022 | 98 | Thriller | viaduct crimson | base 16
A night train, a forged ticket and a bridge that will close for good at dawn: a translator has seven minutes to choose a side.
Rooms with the Lights On | 2023 | 106 | Drama | facade dusk | base 12
Over one hot week, the people of an apartment block learn more about each other than they did in twenty years of good mornings.
Вечерний паром | 2020 | 94 | Drama, Romance | sea gold | cinema 7
On the last ferry of the summer, a ticket inspector recognises the passenger who once promised to come back for him. The evening crossing takes an hour.
What My Mother Said to the Sea | 2024 | 118 | Drama | profile teal | cinema 12
A daughter returns to an island to sort a house full of tape recordings, and hears a whole life she was never told about.
The Orchard Thieves | 2022 | 95 | Family, Adventure | garden spring | base 0
Four cousins, one locked orchard and a summer without telephones. What begins with stolen pears ends with a rescued river.
Ninety Degrees North | 2021 | 122 | Adventure, History | aurora ice | cinema 12
Two crews race for the pole in the same winter. The one that turns back has the better story.
“Goodbye,” Said the Weatherman | 2024 | 99 | Comedy, Drama | umbrellas fog | rent 7
After thirty-one years of being wrong about rain, a provincial forecaster predicts the end of the world and is asked to stay on.
The Long Dark of Ellen Marsh | 2023 | 113 | Mystery, Thriller | forest night | rent 16
A ranger goes missing on a trail she laid out herself. Her sister, who hates the woods, goes in to find her.
Copper Canyon Run | 2020 | 103 | Adventure, Thriller | desert desert | base 12
A mail pilot with an empty tank, a sandstorm behind him and a passenger who isn’t on the list.
The Understudy’s Understudy | 2022 | 96 | Comedy | stage crimson | base 7
She knows every line of every part and has never once been on. Tonight the whole cast has eaten the same oysters.
Somewhere to Land | 2021 | 107 | Drama | road dawn | base 12
A grounded pilot drives across the country with her teenage son, one unpaid motel at a time, towards an airfield that may be a field.
The Glassblower of Murra | 2019 | 119 | History, Romance | arches ochre | cinema 12
On an island where no master may leave, an apprentice hides a letter inside every lamp he sends to the mainland.
Night Shift at the Planetarium | 2024 | 93 | Comedy, Romance | orbits violet | free 7
The cleaner rearranges the stars a little every night. The only person who notices is the new astronomer, who says nothing.
Zugzwang at Dawn | 2020 | 110 | Thriller, History | board noir | base 12
Cold winter, neutral city, world final. Each player has been told to lose, and each suspects that the other knows.
Harbour Lights | 2023 | 102 | Romance | feast dusk | base 7
Every August the whole town dances on the quay. This year the bandleader’s first love is among the tourists.
The Last Honest Café | 2021 | 94 | Comedy | teacup gold | base 7
A café lets its guests pay what they think is right. It works very well, until the accountant falls in love with the owner.
The Weight of Small Stones | 2022 | 124 | Drama | village fog | cinema 16
After a landslide, a quarry village has to decide what to rebuild first: the road, the school or the truth.
Thunder over Tanner Street | 2019 | 100 | Crime, Thriller | street storm | base 16
A newspaper seller sees the same man’s photograph on the front page for three days, under three different names.
Little Badger Goes to Town | 2023 | 76 | Family, Animation | village candy | free 0
Little Badger only wanted to post a letter. By teatime he has stopped the trams, found a hat and become mayor.
The Tide Clock | 2024 | 105 | Mystery, Romance | clock night | rent 12
A clockmaker is asked to repair a clock that shows only the tides, and notices that it is right about everything else as well.
Somebody Else’s Summer | 2025 | 117 | Science Fiction, Mystery | profile neon | rent2 16
A memory editor finds a stranger in every one of her clients’ happiest days, and then in her own.
How to Leave a Village | 2020 | 98 | Comedy, Drama | village dawn | base 7
The young people want to go, the old people want them to stay, and the bus comes on Thursdays.
Eleven Hands, One Umbrella | 2021 | 89 | Romance, Drama | umbrellas noir | base 7
One umbrella changes hands eleven times in a single rainy day and leaves everyone a little better off, except the first.
Iron Valley | 2022 | 128 | History, Drama | viaduct fog | cinema 12
The engineer who built the great viaduct is asked to blow it up. Three generations of one family stand on it.
Cloudberry Summer | 2023 | 92 | Family | forest spring | base 0
A city boy spends the holidays with a grandmother he has never met, who talks to elk and cheats at cards.
The Second Violin | 2020 | 111 | Drama, Music | violin crimson | cinema 12
In the shadow of a famous brother, a gifted player starts to write his cadenzas, and then his letters.
Midnight in the Salt Mine | 2024 | 96 | Horror, Thriller | arches night | rent 18
A choir records in the deepest chapel in the country. On the tape there are more voices than there were singers.
Everything Is Under Control, and Other Things My Father Told Us on the Motorway | 2022 | 103 | Comedy, Family | suitcase gold | base 7
Five people, four seats, one caravan and a ferry that leaves at six. It leaves at six. Father has planned the journey since January, in three colours, and has allowed eleven minutes for everything that could go wrong. By the first service station Grandmother has befriended a motorcycle club, the twins have swapped passports with two boys from Lindenau, and the caravan has begun to hum. There is a detour over the mountains, a wedding that nobody was invited to, a night in a furniture shop and a very long conversation about who was supposed to pack the tent. Told by the youngest, who was nine at the time and wrote everything down, this is the story of a family that loses its luggage, its way and its temper, and arrives with more people than it set out with. The ferry, it turns out, leaves at seven on Sundays.
Saffron Road | 2021 | 115 | Adventure, Drama | desert gold | base 12
A spice trader’s widow takes the caravan out herself, with her husband’s debts, his map and his worst enemy.
The Swimmer at Lake Nine | 2023 | 90 | Drama | underwater teal | base 12
Every morning at five someone crosses the reservoir above the drowned village. The new warden is supposed to stop her.
Paper Crowns | 2020 | 99 | Comedy, History | castle candy | base 7
A travelling theatre is mistaken for the royal court and decides, after a short vote, to go along with it.
The Cold Room | 2024 | 107 | Crime, Thriller | library noir | rent 16
An archivist discovers that an unsolved case has been solved four times, by four detectives, all of them buried the same year.
Luna Park, Closed for the Season | 2022 | 101 | Drama, Mystery | feast night | cinema 12
Two sisters look after an empty funfair in winter. One night the big wheel starts to turn.
A Field Guide to Getting Lost at Sea | 2019 | 88 | Documentary, Adventure | sea teal | free 0
A sailor crosses an ocean without instruments, the way his grandfather did, and learns how much there is to see at four knots.
The Star Mender | 2023 | 87 | Family, Fantasy | orbits dusk | base 0
Old Tilda mends stars in a shed behind the bakery. When her hands begin to shake, a girl with a soldering iron knocks.
Brass and Bone | 2021 | 125 | Fantasy, Adventure | bell storm | base 12
A disgraced bell-founder is hired to cast a bell that can be heard by the dead. The dead have views on the matter.
The Last Lap of Hanna Brandt | 2022 | 106 | Sport, Drama | race dawn | base 7
A mountain stage, a bad knee and a team car driven by the man who once cost her everything.
The Perfume Maker’s Silence | 2020 | 114 | Mystery, Romance | garden violet | cinema 12
A perfumer who has lost her sense of smell hides it from the firm, from her rival and from the man who brings the roses.
Radio Tomorrow | 2024 | 95 | Science Fiction, Horror | soundBloom neon | rent 16
A pirate radio station picks up its own programme, one week ahead.
The Baker of Broad Lane | 2021 | 93 | Comedy, Romance | table dawn | free 0
He bakes at night, she photographs at dawn. For a year they share a doorway and one exquisite plum cake.
The Hundred Steps | 2023 | 109 | Drama | staircase ochre | base 12
A lift breaks down in a nine-storey house, and the postwoman becomes the most important person in it.
White Harvest | 2022 | 121 | Thriller, Drama | village ice | cinema 16
A snowed-in village, a missing payroll and a policewoman who went to school with every suspect.
Captain Marigold and the Very Deep Sea | 2025 | 82 | Family, Animation | underwater candy | rent 0
The ship is a bathtub, the crew is a goose, and the treasure, as it turns out, is somebody’s homework.
The Man Who Drew Bridges | 2019 | 97 | Documentary, History | viaduct gold | free 0 home
He designed forty bridges and crossed none of them. A portrait of a shy engineer and the rivers that made him famous.
Two Tickets to the Observatory | 2024 | 100 | Romance | aurora dusk | base 7
A blind date on the coldest night of the year, on top of a mountain, with the cable car out of order.
The Inheritance of Dust | 2021 | 130 | Drama, History | desert ochre | cinema 12
Three brothers return to the farm their father gambled away, to steal back a horse, a name and one another.
The Midnight Florist | 2023 | 104 | Mystery, Fantasy | garden night | base 12
Somebody is planting flowers in the locked courtyards of the ministry, and every bouquet spells out a secret.
Ledger | 2022 | 118 | Thriller, Crime | library teal | rent 16
A junior auditor finds a mistake of one cent in the accounts of a very large bank, and cannot leave it alone.
Marathon for Beginners | 2020 | 95 | Comedy, Sport | race candy | base 7
Six office workers bet their holidays on finishing a marathon. The eldest has a plan and a folding chair.
The Sound of Empty Houses | 2024 | 112 | Drama, Music | piano dusk | cinema 12
A piano tuner travels a shrinking province and buys, one after the other, the pianos that nobody will ever play again.
Fox at the Window | 2021 | 78 | Family | fox dusk | free 0
A fox with very good manners and a girl with none at all spend one winter teaching each other.
The Glass Harbour | 2023 | 120 | Science Fiction, Drama | harbour teal | rent2 12
In a port that floats above the old one, a diver brings up other people’s memories for a fee. Then someone orders hers.
Bread, Roses and Small Change | 2019 | 105 | History, Drama | street ochre | base 12
The strike lasts one hundred and four days. The soup kitchen, run by two women who can’t stand each other, never closes.
The Shepherd King | 2022 | 133 | Fantasy, Adventure | crown ice | base 12
A boy crowned by mistake must hold a mountain pass until spring with forty shepherds and a borrowed sword.
Second Hand Moon | 2025 | 108 | Science Fiction, Comedy | space dusk | rent2 7
The moon is for sale, slightly used. A family of scrap dealers puts in a very low offer and wins.
The Silence Between Stations | 2020 | 102 | Thriller, Mystery | viaduct night | base 16
A sleeper attendant counts her passengers at midnight and again at three. The second time there is one more.
Peach Season | 2023 | 96 | Romance, Comedy | table rose | base 7
The harvest is late, the pickers are early, and the grower’s ex-husband has come to judge the jam.
The Butterfly Census | 2021 | 86 | Documentary | garden moss | free 0
Volunteers have counted butterflies in one valley for fifty summers. This is the story of the counters.
Under a Borrowed Name | 2022 | 123 | Thriller, History | key noir | cinema 16
To get her brother out of prison, an actress plays the part of the prosecutor’s wife. The prosecutor plays along.
Big Top, Small Town | 2024 | 91 | Family, Comedy | stage candy | base 0
When the circus runs out of money in the dullest town in the country, the dullest people turn out to have hidden talents.
The Mountain Keeps Its Own Time | 2019 | 116 | Adventure, Drama | mountains ice | base 12
A mountain guide takes up the client who, ten years ago, came down alone.
Gold Leaf | 2023 | 99 | Crime, Comedy | key ochre | base 12
Three restorers swap a masterpiece for a better copy, and nobody notices except the painter, who is supposed to be dead.
The Ferryman’s Arithmetic | 2020 | 90 | Drama | sea fog | free 7
One boat, one river, two countries. A ferryman who can’t read or write keeps the only honest books on the border.
Orbit of Two | 2024 | 113 | Science Fiction, Romance | space violet | cinema 7
Two maintenance workers on opposite sides of the same station have never met, but they share a toolbox, a mug and a joke.
The Spare Juror | 2021 | 110 | Crime, Drama | board crimson | base 12
The spare juror has heard every word and has no vote. On the last night, the others knock at his door.
Grandmother’s Getaway Car | 2022 | 94 | Comedy, Crime | road candy | base 7
She is seventy-eight, has never had a parking ticket, and has just driven away from a bank with the wrong grandson.
The Apprentice Cloud | 2023 | 79 | Family, Animation | balloon dawn | base 0
A very small cloud is sent out to learn rain, and is far too polite to fall on anyone.
The House on Stilts | 2021 | 103 | Mystery, Drama | sea storm | base 12
The water rises a little every year, the family moves up one floor, and the rooms below go on being lived in.
The Last Night of Carnival | 2024 | 119 | Thriller | mask crimson | rent 18
On the last night of carnival a masked man confesses a murder to a street musician. The murder is tomorrow.
Seven Kinds of Blue | 2020 | 107 | Drama, Romance | profile dusk | cinema 12
A colour chemist goes slowly blind and orders, one by one, the seven blues he wants to remember.
Kings of the Second Division | 2022 | 98 | Sport, Comedy | stadium gold | base 7
The club has lost forty-one games in a row. The new manager, a former ballet teacher, thinks the problem is the music.
The Last Lamplighter | 2019 | 105 | History, Family | street gold | base 0
The electric light comes to the old town, street by street, and one man with a ladder asks for one more winter.
The Lion in the Laundry | 2025 | 85 | Family, Comedy | facade candy | rent 0
The pet policy says nothing about lions. The tenants of number nine have read it twice.
North of the River, South of the Law | 2021 | 124 | Crime, Adventure | suitcase storm | base 16
Two smugglers fall out over a song, a mule and four hundred kilos of coffee.
Letters to an Empty Planet | 2023 | 115 | Science Fiction, Drama | planet violet | cinema 12
A linguist writes the greeting for a world where no one answers. Twenty years later her son is sent to collect the post.
The Tailor of Three Cities | 2020 | 126 | History, Drama | suitcase ochre | base 12
He has dressed three governments and one assassin, and he never forgets a measurement.
Wild Honey Mountain | 2022 | 89 | Documentary, Adventure | mountains moss | free 0
Twice a year the honey hunters climb down a cliff on ropes of grass. This spring, for the first time, a daughter goes.
Sugar for the Horses | 2024 | 102 | Drama, Family | mountains gold | base 7
A stable that nobody visits any more, a girl who doesn’t speak, and a grey mare that nobody can ride.
The Invisible Orchestra | 2021 | 97 | Music, Documentary | violin gold | free 0
Eighty amateurs in eighty kitchens rehearse one symphony for a year, and meet for the first time on the night.
One Night at the Grand Meridian | 2023 | 108 | Comedy, Mystery | facade gold | base 7
A hotel, a snowstorm, a missing necklace and a night porter who would really like to finish his crossword.
The Girl Who Read the Guest List | 2025 | 101 | Fantasy, Drama | mask rose | rent 12
The girl at the hearth has no wish to go to the ball. She has seen who is coming.
The Eleventh Floor | 2020 | 93 | Horror, Mystery | facade noir | base 18
The new tenant is told that the lift does not stop at eleven. It has just opened.
A Small Orchestra of Kettles | 2024 | 90 | Comedy, Music | table violet | free 7
Evicted from the conservatory, a percussion class moves into a restaurant kitchen. Dinner has never been so loud.
The Lighthouse Twins | 2023 | 88 | Family, Adventure | lighthouse candy | base 0
One twin is afraid of the dark, the other of the light. Between them they save a fleet.
Winterthorn | 2021 | 129 | Fantasy, Drama | castle ice | cinema 12
A hedge has grown around the kingdom overnight. The king sends his knights; the queen sends for a gardener.
The Coffee House Conspiracy | 2022 | 112 | History, Thriller | teacup noir | base 12
Every revolution needs a table by the window. The waiter has served this one before.
Distant Thunder, Close Friends | 2019 | 104 | Drama, Comedy | teacup storm | base 7
Five old friends meet for the annual picnic in the annual rain, and for once somebody tells the truth over the potato salad.
Container Forty-Four | 2024 | 111 | Thriller, Science Fiction | space crimson | rent 16
A freight pilot on a nine-month run hears someone knock, politely, from inside the last container.
The Bicycle Postman | 2020 | 86 | Family, Comedy | race gold | free 0
He has delivered every letter in the valley for forty years. This one is addressed to him.
The Queen of Small Hours | 2023 | 106 | Music, Romance | stage neon | base 12
By day she answers the phones at the tax office. By night the whole city knows her voice and nobody knows her name.
Tomorrow, Again | 2025 | 99 | Science Fiction, Comedy | clock gold | rent2 7
The scientist who has invented time travel can only go forward by one day, like everyone else, but he arrives rested.
The Marble Summer | 2021 | 120 | Drama, Romance | arches desert | cinema 12
In a quarry town above the sea, a sculptor and a geologist want the same block of stone for very different reasons.
When the River Came Home | 2022 | 92 | Documentary, Family | forest moss | free 0
An old dam comes down. Over four years the salmon, the herons and at last the neighbours return.
The Rooftop Republic | 2024 | 103 | Comedy, Drama | city candy | base 7
To save their roof garden, the residents of a tower block declare independence. Then the first ambassador arrives.
Snowblind | 2023 | 114 | Thriller, Adventure | mountains storm | rent 16
An avalanche closes the pass with eleven people in the hut, and food for ten.
The Dancing Master | 2019 | 118 | History, Romance | feast gold | cinema 7
He teaches the whole court to waltz. There is one lesson he keeps for the stable boy.
Moth | 2024 | 94 | Horror, Drama | moth night | rent 18
Whatever lives in the lamp is only lonely.
Το φως του Αυγούστου | 2022 | 100 | Drama, Romance | village gold | cinema 7
Under the white light of August, a widow paints her island house in a colour that the council forbids. By September the whole street has followed.
The Tenth Wave | 2021 | 109 | Adventure, Sport | sea spring | base 12
A retired surfer returns to the reef that took her brother, to teach the daughter he never met.
The Astronomer’s Housekeeper | 2020 | 113 | History, Drama | aurora violet | base 7
She dusted the lenses, corrected the tables and found the comet. It carries his name.
A Wolf for Company | 2022 | 96 | Adventure, Family | mountains dusk | base 7
Lost in the high forest, a boy follows the only tracks he can find, and slowly understands that they are following him.
The Velvet Hour | 2021 | 98 | Drama | stage rose | adult 18
An evening among friends in a country house where every door is open and nobody sleeps alone. For adults only.
Private Viewing | 2023 | 91 | Romance | key rose | adult 18
A collector invites a painter to hang her work by candlelight, one room at a time. For adults only.
The Unfinished Atlas | 2025 | 126 | Adventure, Documentary | desert dusk | vesper 7
Four explorers follow an atlas whose last forty pages are blank, and fill them in.
The Fourth Wall | 2024 | 111 | Thriller, Drama | mask noir | vesper 16
Every night the leading man dies in the third act. Tonight somebody has changed the props.
A House for Mr Alder | 2025 | 104 | Drama, Comedy | village moss | vesper 7
A carpenter of eighty builds his first house for himself, with a great deal of advice.
The Island Fire Brigade | 2023 | 95 | Family, Comedy | lighthouse dusk | vesper 0
Five volunteers, one hose and an island that has never had a fire, until the fireworks factory opens.
Dead Reckoning in Port Salva | 2024 | 122 | Crime, Mystery | harbour crimson | vesper 16
A navigator finds her own handwriting in the log of a ship that sank before she was born.
Untitled Home Reel No. 3 | 2018 | 12 | Documentary | none none | free 0
`)
