namespace LocalServer.Rooms;

/// <summary>As clients number them.</summary>
internal enum RoomSide { Red = 1, Blue, Bench }

/// <summary>Somebody in a room, by the number of his profile. Persons have an account, computers a strength.</summary>
internal sealed class RoomMember(int id, int? accountId)
{
    public int Id => id;

    public int? AccountId => accountId;

    public RoomSide Side { get; set; }

    /// <summary>From 1 on.</summary>
    public int Place { get; set; }

    public int Fraction { get; set; }

    public int Strength { get; set; }

    public bool IsReady { get; set; }

    /// <summary>His line is cut. He is waited for, but not for long.</summary>
    public Alarm? Absence { get; set; }

    /// <summary>He has gone to his home page for a while.</summary>
    public bool HasSteppedOut { get; set; }

    /// <summary>He is in the room's battle, or hasn't been back since.</summary>
    public bool ComesFromBattle { get; set; }

    public bool IsPresent => Absence == null && !HasSteppedOut;
}

/// <summary>A room that players hold until the last of them leaves. Who sits where, and what they will fight on.</summary>
internal sealed class Room(int id, RoomKind kind, MissionDescription mission, bool isRandom)
{
    public const int FirstComputerId = 100_000_011;

    private const int PlacesOnBench = 3;
    private static readonly RoomSide[] Fighting = [RoomSide.Red, RoomSide.Blue];

    public int Id => id;

    /// <summary>The number of the owner's profile.</summary>
    public int Owner { get; set; }

    public RoomKind Kind { get; private set; } = kind;

    public MissionDescription Mission { get; private set; } = mission;

    public bool IsRandom { get; private set; } = isRandom;

    /// <summary>In the order of their coming.</summary>
    public List<RoomMember> Members { get; } = [];

    /// <summary>Profiles that have been removed and not been invited again.</summary>
    public HashSet<int> Removed { get; } = [];

    public IEnumerable<RoomMember> Persons => Members.Where(member => member.AccountId != null);

    public RoomMember? Find(int memberId) => Members.Find(member => member.Id == memberId);

    public RoomMember? At(RoomSide side, int place) => Members.Find(member => (member.Side, member.Place) == (side, place));

    public List<RoomMember> On(RoomSide side) => [.. Members.Where(member => member.Side == side).OrderBy(member => member.Place)];

    /// <summary>Against computers there is no bench.</summary>
    public bool Has(RoomSide side, int place) =>
        place >= 1 && place <= (side == RoomSide.Bench ? Kind.IsAgainstComputers ? 0 : PlacesOnBench : Kind.PlacesOnSide);

    /// <summary>Gives him the next free place; false when there is none.</summary>
    public bool TrySeat(RoomMember member)
    {
        var places = PlacesInOrder().Where(place => At(place.Side, place.Place) == null).ToList();
        if (places.Count == 0)
            return false;
        (member.Side, member.Place) = places[0];
        if (!Members.Contains(member))
            Members.Add(member);
        return true;
    }

    /// <summary>Another map or size. Whoever loses his place gets another one; false when somebody would get none, and nothing has changed.</summary>
    public bool TryChange(RoomKind newKind, MissionDescription newMission, bool willBeRandom)
    {
        var before = (Kind, Members.ConvertAll(member => (member, member.Side, member.Place)));
        Kind = newKind;
        Members.RemoveAll(member => member.AccountId == null && (!newKind.IsAgainstComputers || !Has(member.Side, member.Place)));
        if (Members.FindAll(member => !Has(member.Side, member.Place)).TrueForAll(TrySeat))
        {
            (Mission, IsRandom) = (newMission, willBeRandom);
            return true;
        }
        Kind = before.Kind;
        Members.Clear();
        foreach (var (member, side, place) in before.Item2)
        {
            (member.Side, member.Place) = (side, place);
            Members.Add(member);
        }
        return false;
    }

    public RoomMember AddComputer(RoomSide side, int place, int fraction)
    {
        int free = Enumerable.Range(FirstComputerId, Members.Count + 1).First(number => Find(number) == null);
        var computer = new RoomMember(free, null) { Side = side, Place = place, Fraction = fraction, Strength = 1 };
        Members.Add(computer);
        return computer;
    }

    /// <summary>Two people who come sit face to face, so that they can start at once; against computers they sit side by side.</summary>
    private IEnumerable<(RoomSide Side, int Place)> PlacesInOrder()
    {
        var places = Enumerable.Range(1, Kind.PlacesOnSide).SelectMany(place => Fighting.Select(side => (side, place)));
        if (Kind.IsAgainstComputers)
            places = places.OrderBy(place => place.side);
        return places.Concat(Enumerable.Range(1, PlacesOnBench).Select(place => (RoomSide.Bench, place))).Where(place => Has(place.Item1, place.Item2));
    }
}
