using System.Globalization;
using System.Numerics;

namespace com.stonecrow.vyr.content;

/// <summary>A row of the table "facade": something that a faction's units wear.</summary>
public sealed class FacadeMeta
{
    public int id, itemId, type, fraction;

    public string fname = "", ownName = "", path = "", previewPath = "";

    /// <summary>The units that wear it, and for each the node that it is fixed to.</summary>
    public string protoIds = "", subPath = "";

    public string position = "0,0,0";

    /// <summary>The model of a unit that wears it.</summary>
    public string Picture => $"f{fraction}_{path}";

    public string[] SubPaths => field ??= subPath.Split(',', StringSplitOptions.TrimEntries);

    public List<int> ProtoIds => field ??= [.. protoIds.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    public Vector3 LocalPosition => field == default ? field = Parse(position.Split(',')) : field;

    private static Vector3 Parse(string[] parts) => new([.. parts.Select(part => float.Parse(part, CultureInfo.InvariantCulture))]);
}
