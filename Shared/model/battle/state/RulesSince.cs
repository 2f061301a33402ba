namespace com.stonecrow.vyr.entities.battle;

/// <summary>The first version of the rules that has each change. Replays of older battles still run without it.</summary>
internal static class RulesSince
{
    public const int PostsByCell = 178;
    public const int WideCounters = 179;
    public const int SlippingInfantry = 179;
    public const int SitesDetectNothing = 180;
    public const int LifeEndsAtZero = 181;
    public const int SlipsAreCleared = 181;
    public const int FriendsAreNotPreferred = 181;
    public const int WaysByArrival = 181;
    public const int WallsAndUnitsInTheWay = 182;
    public const int CloserDetours = 182;
    public const int StrafingSlips = 184;
    public const int ModeChangesAreChecked = 186;
    public const int OnlyPlanesAreChecked = 188;
    public const int FogInDigest = 190;
}
