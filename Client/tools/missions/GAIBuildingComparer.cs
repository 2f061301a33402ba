namespace com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

/// <summary>The order of the entries in a building plan.</summary>
public sealed class GAIBuildingComparer : IComparer<GAIBuilding>
{
    /// <summary>For finding a place among entries in order: those of one tick stay as they were met. It doesn't serve to sort.</summary>
    public int Compare(GAIBuilding? a, GAIBuilding? b)
    {
        if (a!.Tick != b!.Tick)
            return a.Tick.CompareTo(b.Tick);
        if (a.Id != b.Id)
            return 1;
        if (a.Btype != b.Btype)
            return a.Btype - b.Btype;
        return a is GAIBuildingConstr ? 1 : a.Level - b.Level;
    }

    /// <summary>By tick, number and kind, upgrades of one building by level.</summary>
    public static int LoadComparison(GAIBuilding a, GAIBuilding b) =>
        (a.Tick, a.Id, a.Btype, LevelOf(a)).CompareTo((b.Tick, b.Id, b.Btype, LevelOf(b)));

    private static int LevelOf(GAIBuilding entry) => entry is GAIBuildingUpgrade ? entry.Level : 0;
}
