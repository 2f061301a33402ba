using com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

namespace com.stonecrow.vyr.tools.missions;

/// <summary>Where an entry of a script lies on the map, as lines through points in cells.</summary>
public static class MissionShape
{
    private const int CircleSteps = 24;
    private const float HeadOfArrow = 0.8f;

    /// <summary>Marks of these kinds have their middle at their place, the others begin there.</summary>
    private static readonly HashSet<int> RoundMarks = [0, 1];

    /// <summary>Nothing for what is about the whole map.</summary>
    public static IEnumerable<Vector2[]> Of(GAICommand command) => command switch
    {
        GAICommandRoute route => [[.. (route.Coordinates ?? []).Select(point => new Vector2(point.X + 0.5f, point.Y + 0.5f))]],
        GAICommandMarkGround mark when RoundMarks.Contains(mark.Type) => [Box(mark.X - mark.W / 2f, mark.Y - mark.H / 2f, mark.W, mark.H)],
        GAICommandFogOpener { H: 0 } fog => [Circle(fog.X, fog.Y, fog.W)],
        GAICommandCheckPoint { Radius: > 0 } point => [Circle(point.X, point.Y, point.Radius)],
        GAICommandBonusChest { Radius: > 0 } chest => [Circle(chest.X, chest.Y, chest.Radius)],
        GAICommandTroopCute drop => [Box(drop.X, drop.Y, drop.W, drop.H), Arrow(drop.X, drop.Y, drop.W, drop.H, drop.Dx, drop.Dy)],
        GAICommandSquadZone zone => [Box(zone.X, zone.Y, zone.W, zone.H), Arrow(zone.X, zone.Y, zone.W, zone.H, zone.Dx, zone.Dy)],
        GAICommandPickUnits { W: 0 } or GAICommandPickBuildings { W: 0 } => [],
        _ when ValueOf(command, "x") is >= 0 and var x && ValueOf(command, "y") is >= 0 and var y => [Box(x, y, ValueOf(command, "w") ?? 1, ValueOf(command, "h") ?? 1)],
        _ => [],
    };

    public static Vector2[] Of(GAIModelSite site, BuildingType? type) => Box(site.X, site.Y, type?.W ?? 1, type?.H ?? 1);

    private static int? ValueOf(GAICommand command, string name) =>
        ScenarioXml.AttributesOf(command.GetType()).FirstOrDefault(attribute => attribute.Name == name).Property?.GetValue(command) is { } value
            ? Convert.ToInt32(value)
            : null;

    private static Vector2[] Box(float x, float y, float w, float h)
    {
        (w, h) = (Math.Max(w, 1), Math.Max(h, 1));
        return [new(x, y), new(x + w, y), new(x + w, y + h), new(x, y + h), new(x, y)];
    }

    private static Vector2[] Circle(int x, int y, int radius) =>
        [.. Enumerable.Range(0, CircleSteps + 1).Select(step => new Vector2(x + 0.5f, y + 0.5f) + radius * Turned(step * MathF.Tau / CircleSteps))];

    private static Vector2[] Arrow(int x, int y, int w, int h, int toX, int toY)
    {
        Vector2 from = new(x + w / 2f, y + h / 2f), to = new(toX + 0.5f, toY + 0.5f);
        if (from == to)
            return [];
        var back = Vector2.Normalize(from - to) * HeadOfArrow;
        Vector2 side = new(-back.Y / 2, back.X / 2);
        return [from, to, to + back + side, to, to + back - side];
    }

    private static Vector2 Turned(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
