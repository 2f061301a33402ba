/*
 * Builds one command list for a battle from script files that are written relative to a starting
 * place. Build first adds the start of every seat, then the plans and routes of the computer
 * players, and last a loop with their ordinary commands. Read loads a script afresh for a seat,
 * sets its side and moves its commands to the seat's start on the map. Ordinary commands are
 * gathered in the rhythm by position, so that the computer players act side by side instead of one
 * after another. Both fields only grow, so an instance is good for one call of Build.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.content;

/// <summary>
/// Writes the script of a skirmish: what every side starts with, the flags and chests of the map, and for each computer
/// player its building plan, its routes over the ways of the map and its boosts.
/// </summary>
internal sealed class SkirmishScript(BattleContent content, BattleSetup setup, MapPlan map)
{
    /// <summary>
    /// Values for the Configuration of routes, which say whom a route is for. In AddComputer,
    /// commands with a Configuration other than 0 stay outside the loop.
    /// </summary>
    private const int Idle = 1, Everybody = 2, Fighters = 3, Ships = 4;

    /// <summary>
    /// Entry n holds the ordinary command number n of each computer player that has so many. Plans
    /// of 3 and 5 commands give five beats with 2, 2, 2, 1 and 1 commands.
    /// </summary>
    private readonly List<List<GAICommand>> rhythm = [];
    private readonly GAI script = new() { Buildings = [], Commands = [] };

    public GAI Build()
    {
        for (var seat = 0; seat < setup.Seats.Count; seat++)
            AddStart(seat);
        for (var seat = 0; seat < setup.Seats.Count; seat++)
        {
            if (setup.Seats[seat].Bot != null)
                AddComputer(seat);
        }

        // The loop is left out when there is nothing to repeat. It is added last, behind all
        // starts, routes and configured commands, which therefore stand outside it.
        if (rhythm.Count > 0)
        {
            script.Commands.Add(new GAICommandLoopStart { SideId = 1 });
            foreach (var beat in rhythm)
                AddBeat(beat);
            script.Commands.Add(new GAICommandLoopEnd { SideId = 1 });
        }

        return script;
    }

    /// <summary>What all computer players do at the same time.</summary>
    private void AddBeat(List<GAICommand> commands)
    {
        // Only the last command keeps its delay, so a beat waits once and not once for each
        // player: delays of 5, 5 and 8 become 0, 0 and 8.
        foreach (var command in commands.SkipLast(1))
            command.Delay = 0;
        script.Commands.AddRange(commands);
    }

    private void AddStart(int seat)
    {
        foreach (var command in Read("skirmish", seat))
        {
            switch (command)
            {
                case GAICommandFlag:
                    AddMarks(command, seat, map.Flags.Count);
                    break;
                case GAICommandBonusChest:
                    AddMarks(command, seat, map.Chests.Count);
                    break;
                case GAICommandDialog when seat > 0:
                    // Everybody has read the first side's.
                    break;
                default:
                    script.Commands.Add(command);
                    break;
            }
        }
    }

    /// <summary>One for each of the map's places. The flags' names are numbered one after the other.</summary>
    private void AddMarks(GAICommand pattern, int seat, int count)
    {
        // Every seat reads the same start script, so only seat 0 places marks; otherwise each flag
        // and chest would appear once per seat.
        for (var i = 0; i < count && seat == 0; i++)
        {
            // Each place needs a command of its own, since the coordinates are set on it below.
            var command = pattern.cloneMe();
            if (command is GAICommandFlag flag)
                (flag.X, flag.Y, flag.Title, flag.NameId) = (map.Flags[i].X, map.Flags[i].Y, flag.Title + i, flag.NameId + i);
            if (command is GAICommandBonusChest chest)
                (chest.X, chest.Y) = ((short)map.Chests[i].X, (short)map.Chests[i].Y);
            script.Commands.Add(command);
        }
    }

    private void AddComputer(int seat)
    {
        var beat = 0;
        foreach (var command in Read(setup.Seats[seat].Bot, seat))
        {
            // Goes straight into the script and takes no place in the rhythm.
            if (command.Configuration != 0)
            {
                script.Commands.Add(command);
                continue;
            }

            // In these battles people have no boosts either.
            if (command is GAICommandBoostAdd && setup.BattleType is entities.BattleTypes.RANDOM or entities.BattleTypes.TOURNAMENT)
                continue;
            // The beat rises by one per command kept, so it can't exceed the count, and adding one
            // list is enough. Skipped boosts leave no gap.
            if (rhythm.Count == beat)
                rhythm.Add([]);
            rhythm[beat++].Add(command);
        }

        // Only ways over land count. A player whose enemies are reached by water alone gets the
        // straight route as well.
        var hasWay = false;
        foreach (var way in map.Ways)
        {
            // A way serves both its ends: a player at its far end uses it backwards.
            var forward = way.From == Start(seat);
            if (!forward && way.To != Start(seat))
                continue;
            var target = SeatAt(forward ? way.To : way.From);
            // No routes lead to empty starting places or to allies.
            if (target < 0 || setup.Seats[target].Alliance == setup.Seats[seat].Alliance)
                continue;
            AddRoutes(seat, target, way, forward);
            hasWay |= !way.Water;
        }

        if (!hasWay)
            AddStraightRoute(seat);
    }

    /// <summary>Where seats are empty, nobody may sit at the other ends of the map's ways.</summary>
    private void AddStraightRoute(int seat)
    {
        // Needs a seat of another alliance: First throws when there is none.
        var target = Enumerable.Range(0, setup.Seats.Count).First(other => setup.Seats[other].Alliance != setup.Seats[seat].Alliance);
        var (own, goal) = (map.Place(Start(seat), 8, 8), map.Place(Start(target), 8, 8));
        AddRoutes(seat, target, new MapWay(Start(seat), Start(target), false, [own, goal]), forward: true);
    }

    private void AddRoutes(int seat, int target, MapWay way, bool forward)
    {
        // New coordinates are made for each call, so reversing and marking them leaves the map's
        // way as it is for other players.
        var points = way.Points.Select(point => new GAICoordinate { X = point.X, Y = point.Y }).ToList();
        if (!forward)
            points.Reverse();
        // An army assembles where it sets out, and again before it meets the enemy.
        points[0].Gather = points[points.Count / 2].Gather = 1;
        points[0].Delay = 30;
        if (way.Water)
        {
            AddRoute(seat, Ships, GAICommandRoute.ROUTE_TYPE_WATER, points, 1);
            return;
        }

        var goal = map.Place(Start(target), 1, 1);
        // Added only after the gathering points are set, so that the middle is that of the way
        // itself and doesn't shift with the goals behind it.
        points.Add(new GAICoordinate { X = goal.X, Y = goal.Y });
        // Fighters get just the last point of the way and the goal, so this has to come before the
        // other enemies are added.
        AddRoute(seat, Fighters, GAICommandRoute.ROUTE_TYPE_FIGHTER, points[^2..], 0);

        // Troops that find nobody left there go on to the next enemy.
        var last = points.Count - 1;
        // With a way of 4 points and two more enemies, the target's goal has index 4 and theirs 5
        // and 6. The Idle route then takes all 7 points, and the one for Everybody the 3 from
        // index 4 on.
        for (var other = 0; other < setup.Seats.Count; other++)
        {
            if (other == target || setup.Seats[other].Alliance == setup.Seats[seat].Alliance)
                continue;
            var next = map.Place(Start(other), 1, 1);
            points.Add(new GAICoordinate { X = next.X, Y = next.Y });
        }

        AddRoute(seat, Idle, GAICommandRoute.ROUTE_TYPE_LAND, points, 1);
        AddRoute(seat, Everybody, GAICommandRoute.ROUTE_TYPE_LAND, points[last..], 0);
    }

    /// <summary>
    /// Routes of one call overlap, as the goal stands in all three over land, so each point goes
    /// through cloneMe instead of being shared.
    /// </summary>
    private void AddRoute(int seat, int configuration, sbyte type, List<GAICoordinate> points, sbyte ignore) =>
        script.Commands.Add(new GAICommandRoute
        {
            SideId = seat + 1,
            Configuration = (sbyte)configuration,
            Type = type,
            Ignore = ignore,
            Coordinates = points.Select(point => point.cloneMe()).ToArray(),
        });

    /// <summary>
    /// The file is read again on each call, so the commands belong to this seat and can be changed
    /// in place. Sides count from 1, seats from 0.
    /// </summary>
    private List<GAICommand> Read(string name, int seat)
    {
        var commands = ScenarioXml.ReadScript(content.ScenarioPath(name)).Commands;
        foreach (var command in commands)
        {
            command.SideId = seat + 1;
            Place(command, seat);
        }

        return commands;
    }

    /// <summary>
    /// Replaces coordinates relative to the start with those on the map, so it must run once per
    /// command. Kinds not listed here keep what the script says.
    /// </summary>
    private void Place(GAICommand command, int seat)
    {
        switch (command)
        {
            case GAICommandBuilding building:
                (building.X, building.Y) = PlaceBuilding(seat, building.TypeId, building.X, building.Y);
                break;
            case GAICommandConstruction construction:
                (construction.X, construction.Y) = PlaceBuilding(seat, construction.TypeId, construction.X, construction.Y);
                construction.Direction = map.Turn(Start(seat), construction.Direction);
                break;
            case GAICommandTroopDrop drop:
                var place = map.Place(Start(seat), drop.X, drop.Y);
                (drop.X, drop.Y) = (place.X, place.Y);
                break;
        }
    }

    private (int X, int Y) PlaceBuilding(int seat, int typeId, int dx, int dy)
    {
        // Each faction has its own block of a hundred ids: type 7 of faction 2 is building 107.
        // The size is looked up because map.Place takes it along with the offset.
        var id = (setup.Seats[seat].Fraction - 1) * 100 + typeId;
        if (!content.Types.Buildings.TryGetValue(id, out var type))
            throw new ArgumentException($"A script of the skirmish names the building {typeId}, which the faction doesn't have.");
        var place = map.Place(Start(seat), dx, dy, type.W, type.H);
        return (place.X, place.Y);
    }

    /// <summary>
    /// A negative Start means that none was chosen, and the seat's own index serves: seat 2 with -1
    /// starts at 2.
    /// </summary>
    private int Start(int seat) => setup.Seats[seat].Start < 0 ? seat : setup.Seats[seat].Start;

    /// <summary>
    /// The reverse of Start, with -1 for a place where nobody sits. It compares through Start, so
    /// seats without a chosen place are found too.
    /// </summary>
    private int SeatAt(int start)
    {
        for (var seat = 0; seat < setup.Seats.Count; seat++)
        {
            if (Start(seat) == start)
                return seat;
        }

        return -1;
    }
}
