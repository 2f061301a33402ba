namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    private const int FactionIdDiap = 100;

    /// <summary>
    /// Whether two ids name one type, whichever side it belongs to; with fractless also its counterpart
    /// in another faction.
    /// </summary>
    public static bool compareTypeId(int id, int value, bool fractless)
    {
        id %= Battle.TYPE_ID_DIAP;
        value %= Battle.TYPE_ID_DIAP;
        return fractless ? id % FactionIdDiap == value % FactionIdDiap : id == value;
    }

    /// <summary>Whether two ids belong to one unit, its dummy or its skirt.</summary>
    public static bool compareDummyId(int id, int value) => id % Battle.DUMMY_ID_DIAP == value % Battle.DUMMY_ID_DIAP;
}
