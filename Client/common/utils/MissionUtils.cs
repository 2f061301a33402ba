/*
 * Builds the paths of a map's files from its folder, trims a prefix from a map's filename and
 * tells PvE missions by their type.
 */
namespace com.stonecrow.common.utils;

/// <summary>The files of a mission's map.</summary>
public static class MissionUtils
{
    public static string GetMapPrefabFilename(string path) => FileUtils.CombinePaths(path, "map.prefab");

    public static string GetMinimapFilename(string path) => FileUtils.CombinePaths(path, "minimap");

    public static string GetWalkableMapFilename(string path) => FileUtils.CombinePaths(path, "walkablemap.bytes");

    public static string GetGaiFilename(string path, string script) => FileUtils.CombinePaths(path, script + ".xml");

    /// <summary>
    /// Removes the part only at the start, once and case-sensitively: "maps/a" without "maps/"
    /// becomes "a". Other names come back unchanged.
    /// </summary>
    public static string CorrectMapFilename(string filename, string partToRemove) =>
        filename.StartsWith(partToRemove, StringComparison.Ordinal) ? filename[partToRemove.Length..] : filename;

    public static bool IsMissionPvE(MissionDescription mission) =>
        mission.Type is MissionDescription.TYPE_CONFEDERATION_PVE or MissionDescription.TYPE_RESISTANCE_PVE;
}
