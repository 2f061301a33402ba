namespace com.stonecrow.vyr.entities.bt;

/// <summary>Names of the variables that the battle offers to every tree; those ending in Number are prefixes.</summary>
public static class DynamicVariableNames
{
    public const string CheckPointNumber = "_SDCPNum";
    public const string BonusChestNumber = "_SDBCNum";
    public const string RoutesNumber = "_SDRTNum";
    public const string BattleDifficulty = "_SDDiff";
    public const string SideId = "_SDSide";
    public const string CurrentCheckPoint = "_CURCP";
}
