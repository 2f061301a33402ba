namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The geometry, damage, searches and chance of the battle rules: whole numbers only, and the
/// same on every client. Cells are centred on multiples of 100; angles run from +x towards +y.
/// </summary>
public static partial class CheckAndCalc
{
    /// <summary>The only source of chance: who draws when is part of the battle.</summary>
    public static int getRandomInt(Battle battle)
    {
        int[] row = battle.MintData[Battle.random];
        int value = row[battle.RandomPos];
        battle.RandomPos = (battle.RandomPos + 1) % row.Length;
        return value;
    }

    public static int putInConstraints(int val, int from, int to) => val < from ? from : val > to ? to : val;

    /// <summary>Whether the unit has still to finish its step.</summary>
    public static bool checkUnitMoving(Unit un) => un.Undergo < un.Distance;
}
