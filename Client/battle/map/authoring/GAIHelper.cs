namespace com.stonecrow.vyr.scenes.battle.map.gai;

public static class GAIHelper
{
    /// <summary>Every kind of entry that a mission script can hold: those of the building plans, then the commands.</summary>
    public static Type[] GetGAIExtraTypes() => [.. KindsOf(typeof(GAIBuilding)), .. KindsOf(typeof(GAICommand))];

    private static IEnumerable<Type> KindsOf(Type family) => family.Assembly.GetTypes().Where(type => type.IsSubclassOf(family));
}
