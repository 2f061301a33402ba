namespace com.stonecrow.vyr.lua;

/// <summary>The host of the scripts. So far there are none, so their texts are the names.</summary>
public static partial class LuaManager
{
    public static string GetI18n(string key) => key;
}
