namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The first version of the rules that has each change. A battle goes by the lowest version that one of its sides names, so
/// whatever began under older rules ends under them, replays too.
/// </summary>
/// <remarks>
/// <para>
/// New battles name <see cref="Battle.VERSION_CURR"/>, the version that clients report when they log on. Changes above it
/// are written but asleep, until every client reports so much.
/// </para>
/// <para>
/// A change needs an entry when a battle that has begun, or was recorded, could go another way by it. It gets the number after
/// VERSION_CURR, which rises to it and wakes what sleeps there. None is needed where no such battle can come: for
/// a unit, an order or a line of scripts that they don't have.
/// </para>
/// <para>
/// No entry helps when a record that travels gets or loses a property: recordings hold the whole battle, field by field, and can
/// no longer be read. Only then VERSION_MIN rises with VERSION_CURR, and players are told that the replay comes from another
/// version of the game. The content is free: recordings bring their own.
/// </para>
/// </remarks>
internal static class RulesSince
{
    public const int SkilledBuilders = 130;
    public const int PostsByCell = 178;
    public const int CornersOfCells = 178;
    public const int WideCounters = 179;
    public const int SlippingInfantry = 179;
    public const int SitesDetectNothing = 180;
    public const int OwnWeapons = 180;
    public const int LifeEndsAtZero = 181;
    public const int SlipsAreCleared = 181;
    public const int FriendsAreNotPreferred = 181;
    public const int WaysByArrival = 181;
    public const int WideSteps = 181;
    public const int ShortWarning = 181;
    public const int ChoicesStayOpen = 181;
    public const int WallsAndUnitsInTheWay = 182;
    public const int WallsAndLongPaths = 182;
    public const int CloserDetours = 182;
    public const int BadPaths = 183;
    public const int StrafingSlips = 184;
    public const int Estimates = 184;
    public const int MinesBetweenCells = 185;
    public const int ModeChangesAreChecked = 186;
    public const int ClosedEdges = 187;
    public const int OnlyPlanesAreChecked = 188;
    public const int FogInDigest = 190;
}
