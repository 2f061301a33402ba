using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A room, as the server describes it anew after each change. What its members are called stands only here.</summary>
public sealed class RoomRecord(JsonNode record)
{
    private readonly List<RoomSeat> left = ReadSeats(record["redSide"]), right = ReadSeats(record["blueSide"]), bench = ReadSeats(record["obSide"]);

    public int RoomId => record.Number("roomId");

    /// <summary>The number of his profile.</summary>
    public int OwnerId => record.Number("owner");

    public GUICustomWindow.MapType MapType => (GUICustomWindow.MapType)record.Number("missionType");

    public int MissionId => record.Number("missionId");

    /// <summary>What the room is called.</summary>
    public string MissionName => record.Text("missionName");

    /// <summary>The map is left to chance.</summary>
    public bool IsRandom => record.Flag("random");

    public bool HasBench => record.Flag("obIsOpen");

    public bool HasThirdFaction => record.Number("openFrac3") != 0;

    /// <summary>Those who fight, the left side first.</summary>
    public IEnumerable<RoomSeat> Fighters => left.Concat(right);

    public IEnumerable<RoomSeat> Everybody => Fighters.Concat(bench);

    public RoomSeat? At(BattleAllianceType side, int place) => On(side).Find(seat => seat.Place == place);

    private static List<RoomSeat> ReadSeats(JsonNode? list) => [.. (list?.AsArray() ?? []).Select(seat => new RoomSeat(seat!))];

    private List<RoomSeat> On(BattleAllianceType side) => side switch
    {
        BattleAllianceType.Left => left,
        BattleAllianceType.Right => right,
        _ => bench,
    };
}

/// <summary>A seat that is taken, by a player or by a computer.</summary>
public sealed class RoomSeat(JsonNode record)
{
    /// <summary>From 1 on.</summary>
    public int Place => record.Number("pos");

    /// <summary>Computers have numbers of their own.</summary>
    public int ProfileId => record.Number("profile");

    public string Name => record.Text("name");

    public int Fraction => record.Number("fraction");

    public bool HasRandomFraction => record.Flag("randomFraction");

    public bool IsReady => record.Flag("ready");

    /// <summary>Not for somebody who has gone to his home page, or whose line is cut.</summary>
    public bool IsPresent => record.Flag("inRoom");

    public bool IsBot => record.Flag("isBot");

    /// <summary>How well a computer plays.</summary>
    public int Strength => record.Number("difficulty");

    public int Rank => record.Number("rankcode");

    public int Head => record.Number("head");

    public string HeadName => record.Text("headname");

    public int HeadFrameId => record.Number("headFrameId");

    public JsonNode ToJson() => record.DeepClone();
}
